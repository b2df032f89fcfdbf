/*
 * Builds the whole state of the demo server in memory. All companies are built first, then the
 * world around them, and then each company gets its reviews and a past for its first member. These
 * steps share `world.nextId`, which must move on after each batch of records before the next
 * builder reads it.
 */
import { award } from './battleEnds.ts';
import { isOver } from './battles.ts';
import { buildBattles } from './build/battles.ts';
import { giveConditions } from './build/cast.ts';
import type { Size } from './build/catalogue.ts';
import { buildChallengeQuiz } from './build/challengeQuiz.ts';
import { buildCompany } from './build/company.ts';
import { buildNotices } from './build/notices.ts';
import { buildReviews } from './build/reviews.ts';
import { buildTeamChallenges } from './build/teamChallenges.ts';
import { altivo } from './companies/altivo/company.ts';
import { fougere } from './companies/fougere/company.ts';
import type { CompanySeed } from './companies/seeds.ts';
import { voltane } from './companies/voltane/company.ts';
import { seconds } from './dates.ts';
import { linkAccounts } from './persons.ts';
import { medalGain } from './progress.ts';
import type { Company, Member, World } from './types.ts';

/**
 * First id for records made after the companies themselves. Reviews, battles and team challenges
 * all take theirs from this one counter.
 */
const RECORD_IDS = 1_000_000;

const seeds = [voltane, fougere, altivo];

/**
 * Likes up to four lessons with a gold medal, the first collection, and the third and fourth
 * review. It needs `company.reviews` to be filled already.
 */
function likeSome({ lessons, collections, reviews }: Company, { marks, results }: Member) {
  const won = new Set(results.filter(({ medal }) => medal === 'GOLD').map((one) => one.idlesson));
  const liked = [
    ...lessons.filter(({ idlesson }) => won.has(idlesson)).slice(0, 4),
    ...collections.slice(0, 1),
    ...reviews.slice(2, 4),
  ];
  // The public count and the member's own mark change together, so that they agree. The id field
  // tells the kind of entry, with lessons as the fallback.
  for (const entry of liked) {
    entry.likes += 1;
    if ('idcomment' in entry) marks.CommentsLikes.add(entry.idcomment);
    else if ('idcollection' in entry) marks.CollectionsLikes.add(entry.idcollection);
    else marks.LessonsLikes.add(entry.idlesson);
  }
}

/** Gives a company's first member a past: battles, messages, a to-do list. */
function settleIn(world: World, company: Company, now: number) {
  const [member] = company.members;
  if (!member) return;
  company.battles = buildBattles(company, member, world.nextId, now);
  world.nextId += company.battles.length;
  company.challengeQuizzes = [buildChallengeQuiz(company)];
  // Taken before the results are cut below, so a lesson that loses its result there does not land
  // on the to-do list as a new one.
  const begun = new Set(member.results.map((result) => result.idlesson));
  const open = company.lessons.filter((lesson) => !begun.has(lesson.idlesson));
  // Some lessons still need their quiz: the app offers to continue them.
  member.results = member.results.slice(member.results.length / 7);
  // Gains are rebuilt from the results that remain. This replaces the whole list, so it has to
  // come before the awards for battles. With 20 results, 20 / 7 is about 2.86, `slice` starts at
  // 2, and the first two are dropped.
  member.gains = member.results.map(medalGain);
  for (const { idlesson } of open.slice(0, 4)) member.marks.LessonsTodos.add(idlesson);
  likeSome(company, member);
  for (const battle of company.battles) if (isOver(battle, now)) award(company, battle, now);
  buildNotices(world, company, member, now);
  company.teamChallenges = buildTeamChallenges(company, world.nextId, now);
  world.nextId += company.teamChallenges.length;
}

export function createWorld(size: Size = {}, now = Date.now()): World {
  // Only the first company takes the requested size; the others are built with an empty one.
  const companies = seeds.map((seed) => buildCompany(seed, now, seed === voltane ? size : {}));
  const world: World = {
    started: seconds(now),
    version: { update_required: false, clean_cache: '1' },
    companies,
    persons: [],
    endings: [],
    nextId: RECORD_IDS,
    codes: new Map(),
    uploads: new Map(),
  };
  for (const [index, company] of companies.entries()) {
    giveConditions(company, now);
    company.reviews = buildReviews(company, seeds[index] as CompanySeed, world.nextId, now);
    world.nextId += company.reviews.length + 1;
    settleIn(world, company, now);
  }
  // Links the first members of the first two companies; the third company stays apart.
  const [camille, sameCamille] = companies.map((company) => company.members[0]);
  if (camille && sameCamille) linkAccounts(world, camille.idmember, sameCamille.idmember);
  return world;
}
