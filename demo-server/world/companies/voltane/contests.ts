/*
 * Lists the contests between people (`member`) and between shops (`pos`), placed in time by
 * relative days, so that no calendar date has to be kept up.
 */
import type { ContestSeed } from '../seeds.ts';

/**
 * `days` is start and end, with the smaller number first. Counted from day 0, the first three
 * contests are running and the last three are over. 'The winners' runs from -42 to -12 and 'Who
 * leads?' from -12 to 18: two rounds of 30 days that meet, so moving one opens a gap or an
 * overlap. Leaving out `category` sets no limit to one category.
 */
export const contests: ContestSeed[] = [
  {
    type: 'member',
    emoji: '🥇',
    tone: 1,
    title: 'Who leads?',
    days: [-12, 18],
  },
  {
    type: 'member',
    category: 'Headphones & speakers',
    medals: 2,
    emoji: '🎧',
    tone: 0,
    title: 'Golden|ears',
    days: [-40, 9],
  },
  {
    type: 'pos',
    emoji: '🏆',
    tone: 3,
    title: 'The|shop cup',
    days: [-26, 5],
  },
  {
    type: 'member',
    emoji: '📜',
    tone: 5,
    title: 'The winners',
    days: [-42, -12],
  },
  {
    type: 'member',
    category: 'Coffee & breakfast',
    emoji: '☕',
    tone: 7,
    title: 'Coffee|masters',
    days: [-130, -50],
  },
  {
    type: 'pos',
    emoji: '🍂',
    tone: 6,
    title: 'The|autumn cup',
    days: [-100, -40],
  },
];
