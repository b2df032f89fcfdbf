import type { BannerSeed } from '../seeds.ts';

/** The top of Home. */
export const top: BannerSeed[] = [
  {
    type: 'category_child',
    about: 'Coffee & breakfast',
    emoji: '☕',
    tone: 7,
    kicker: 'Autumn range',
    title: 'Mornings,|reinvented',
    more: '🥐✨🫘',
  },
  {
    type: 'html',
    emoji: '🏆',
    tone: 1,
    kicker: 'Shop cup',
    title: 'Six shops.|One trophy.',
    more: '⚡🎉🔥',
    content:
      '<h1>The shop cup is on</h1><p>Every lesson, every battle and every medal counts for your shop until <strong>Sunday night</strong>.</p><p>The winners choose where the next team evening takes place.</p>',
  },
  {
    type: 'lesson',
    about: 'Sonelle Calm 2',
    emoji: '🎧',
    tone: 0,
    kicker: 'Lesson of the week',
    title: 'Hear the|difference',
    more: '🎵✨🎶',
    plays: true,
  },
];

/** The news: each kind of banner once. */
export const news: BannerSeed[] = [
  {
    type: 'product',
    about: 'Brizea Robi',
    emoji: '🤖',
    tone: 4,
    kicker: 'Just in',
    title: 'Meet Robi',
  },
  {
    type: 'challenge_team',
    emoji: '🎯',
    tone: 0,
    kicker: 'Team challenge',
    title: 'The big sound week',
  },
  {
    type: 'promo',
    emoji: '🏷️',
    tone: 3,
    kicker: 'Until Sunday',
    title: 'Back to|work offers',
    more: '✨',
  },
  { type: 'collection', emoji: '🌙', tone: 0, kicker: 'Collection', title: 'The quiet|home' },
  { type: 'comparator', emoji: '⚖️', tone: 2, kicker: 'Side by side', title: 'One or|One Mini?' },
  {
    type: 'quizz',
    about: 'Cafelia Barista',
    emoji: '🧠',
    tone: 6,
    kicker: 'Quick quiz',
    title: 'Do you know|your beans?',
  },
  {
    type: 'brand',
    about: 'Domivia',
    emoji: '💡',
    tone: 1,
    kicker: 'Brand in focus',
    title: 'Domivia',
  },
  {
    type: 'category_parent',
    about: 'Home & everyday',
    emoji: '🏠',
    tone: 7,
    kicker: 'Explore',
    title: 'At home',
  },
  {
    type: 'category_child',
    about: 'Gaming',
    emoji: '🎮',
    tone: 3,
    kicker: 'Explore',
    title: 'Game on',
    more: '🕹️🎲',
  },
  {
    type: 'lesson',
    about: 'Repair first',
    emoji: '🔧',
    tone: 5,
    kicker: 'Greener choices',
    title: 'Repair first',
  },
  { type: 'video', emoji: '🎬', tone: 2, kicker: 'Watch', title: 'Six seconds|of silence' },
  { type: 'ranking', emoji: '🥇', tone: 1, kicker: 'This month', title: 'Who leads?' },
  { type: 'ranking_archive', emoji: '📜', tone: 5, kicker: 'Last month', title: 'The winners' },
  {
    type: 'html',
    emoji: '🚀',
    tone: 2,
    kicker: 'Team news',
    title: 'A seventh|shop is coming',
    content:
      '<h1>See you in Strasbourg</h1><p>Our seventh shop opens in spring. <a href="/ranking">See who could lead it.</a></p>',
  },
  { type: 'link', emoji: '📰', tone: 5, kicker: 'Magazine', title: 'The story of|a headphone' },
  {
    type: 'external_link',
    emoji: '🛒',
    tone: 4,
    kicker: 'Online shop',
    title: 'Browse as|customers do',
  },
];
