import type { MedalCode } from '../../src/records/medal.ts';
import { trophiesOf } from './deeds.ts';
import { sendNotice } from './notices.ts';
import type { Company, Lesson, Member, World } from './types.ts';

/**
 * Notifies the member of trophies won since the last request. `isNew`: the member's first request,
 * on which earlier trophies are no news.
 */
export function settleTrophies(world: World, company: Company, member: Member, isNew: boolean) {
  const won = trophiesOf(company, member);
  const news = won.filter((idtrophy) => !isNew && !member.trophies.includes(idtrophy));
  member.trophies = won;
  for (const { idtrophy, name, unlock_description } of company.trophies) {
    if (!news.includes(idtrophy)) continue;
    sendNotice(world, member, {
      type: 'win_trophies',
      emoji: '🏆',
      title: `A trophy for you: ${name}`,
      body: unlock_description,
    });
  }
}

const MEDAL_EMOJIS: Record<MedalCode, string> = {
  GOLD: '🥇',
  SILVER: '🥈',
  BRONZE: '🥉',
  NONE: '📚',
};

/** Notifies the member of a new or better medal. */
export function notifyMedal(
  world: World,
  member: Member,
  { idlesson, title }: Lesson,
  medal: MedalCode,
) {
  sendNotice(world, member, {
    type: 'lesson_battle',
    emoji: MEDAL_EMOJIS[medal],
    title: `${medal.charAt(0)}${medal.slice(1).toLowerCase()} for you!`,
    body: `${title}: now your colleagues can ask you about it in battles.`,
    target: { idlesson },
  });
}
