import type { MedalCode } from '../../src/records/medal.ts';
import { sendNotice } from './notices.ts';
import type { Company, Lesson, Member, World } from './types.ts';

/** What wins a trophy while the server runs. */
export type Deed = 'gold' | 'quick win';

/** Gives the trophy for a deed, where the company has one that the member has not won yet. */
export function winTrophy(world: World, company: Company, member: Member, deed: Deed) {
  const trophy = company.trophies.find(({ idtrophy }) => idtrophy === company.deeds[deed]);
  if (!trophy || member.trophies.includes(trophy.idtrophy)) return;
  member.trophies.push(trophy.idtrophy);
  sendNotice(world, member, {
    type: 'win_trophies',
    emoji: '🏆',
    title: `A trophy for you: ${trophy.name}`,
    body: trophy.unlock_description,
    picture: trophy.picture,
  });
}

const SHINE: Record<MedalCode, string> = { GOLD: '🥇', SILVER: '🥈', BRONZE: '🥉', NONE: '📚' };

/** Whoever has won a medal, or a better one, finds it among the messages as well. */
export function tellOfMedal(
  world: World,
  company: Company,
  member: Member,
  { idlesson, title }: Lesson,
  medal: MedalCode,
) {
  sendNotice(world, member, {
    type: 'lesson_battle',
    emoji: SHINE[medal],
    title: `${medal.charAt(0)}${medal.slice(1).toLowerCase()} for you!`,
    body: `${title}: now your colleagues can ask you about it in battles.`,
    target: { idlesson },
  });
  if (medal === 'GOLD') winTrophy(world, company, member, 'gold');
}
