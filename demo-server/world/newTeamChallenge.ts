import { addDays } from 'date-fns/addDays';
import { challengeQuiz } from './build/challengeQuiz.ts';
import { goalOf } from './goals.ts';
import { nameOf, sendNotice } from './notices.ts';
import { questionById } from './quizzes.ts';
import { takesPart } from './standings.ts';
import { isRunning, type TeamChallenge } from './teamChallenges.ts';
import { ledBy } from './teams.ts';
import type { Company, Member, World } from './types.ts';

const DAYS = { least: 2, most: 30 };

type Wanted = Pick<
  TeamChallenge,
  'idgoal' | 'title' | 'description' | 'picture' | 'idmembers' | 'categories' | 'brands' | 'lessons'
> & { days: number; idquestions: number[] };

const playersOf = (company: Company, manager: Member, { idmembers }: Wanted) =>
  ledBy(company, manager).filter(
    (member) => idmembers.includes(member.idmember) && takesPart(member),
  );

/** Why a member can't start this challenge; undefined if nothing is in the way. */
export function challengeFault(company: Company, manager: Member, wanted: Wanted) {
  const { idgoal, days, categories, brands, lessons, idquestions, picture } = wanted;
  if (!manager.isManager) return 'KO-MANAGER';
  const scope = goalOf(idgoal)?.scope;
  if (!scope) return 'KO-ACHIEVEMENT';
  const isBusy = company.teamChallenges.some(
    (challenge) => challenge.idauthor === manager.idmember && isRunning(challenge),
  );
  if (isBusy) return 'KO-CHALLENGE-RUNNING';
  if (days < DAYS.least || days > DAYS.most) return 'KO-DURATION';
  if (!picture) return 'KO-PICTURE';
  if (!playersOf(company, manager, wanted).length) return 'KO-MEMBERS';
  const isOn = (name: keyof typeof scope) => scope[name] === 'on';
  const chosen = isOn('filters_lessons')
    ? lessons
    : isOn('filters_questions')
      ? idquestions
      : [...categories, ...brands];
  return chosen.length ? undefined : 'KO-SCOPE';
}

export function startTeamChallenge(
  world: World,
  company: Company,
  manager: Member,
  wanted: Wanted,
): TeamChallenge {
  const { days, idquestions, ...rest } = wanted;
  const players = playersOf(company, manager, wanted);
  const now = Date.now();
  world.nextId += 1;
  const id = world.nextId;
  const questions = idquestions.flatMap((idquestion) => questionById(company, idquestion) ?? []);
  const challenge: TeamChallenge = {
    ...rest,
    idachievement: id,
    from: now,
    until: addDays(now, days).getTime(),
    idauthor: manager.idmember,
    idmembers: players.map(({ idmember }) => idmember),
    idquizz: questions.length ? id : null,
  };
  company.teamChallenges.push(challenge);
  if (questions.length) {
    company.challengeQuizzes.push(challengeQuiz(company, id, rest.title, questions));
  }
  for (const player of players) {
    const body = `${challenge.title}: ${days} days, and the whole team is in.`;
    const title = `${nameOf(manager)} challenges the team`;
    sendNotice(world, player, { type: 'new_challenge_team', title, body, emoji: '🎯' });
  }
  return challenge;
}
