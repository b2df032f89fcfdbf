import type { RawTeamChallenge, RawTeamChallengeDetail } from '../../src/records/teamChallenge.ts';
import { room } from '../pictures/addresses.ts';
import { dateText } from '../world/dates.ts';
import { goalOf } from '../world/goals.ts';
import { productsIn } from '../world/lessonScope.ts';
import { memberById } from '../world/lookups.ts';
import { challengeRanking, playersOf, type TeamChallenge } from '../world/teamChallenges.ts';
import type { Company } from '../world/types.ts';
import { rawMember } from './member.ts';

export function rawTeamChallenge(company: Company, challenge: TeamChallenge): RawTeamChallenge {
  const { idachievement, title, description, picture, from, until, idauthor } = challenge;
  const author = memberById(company, idauthor);
  return {
    ...{ idachievement, title, description, picture },
    start_date: dateText(from),
    end_date: dateText(until),
    create_member: {
      idmember: idauthor,
      firstname: author?.firstname ?? '',
      lastname: author?.lastname ?? '',
    },
  };
}

export function rawTeamChallengeDetail(
  company: Company,
  challenge: TeamChallenge,
): RawTeamChallengeDetail {
  const { idgoal, categories, brands, lessons, idquizz } = challenge;
  const players = playersOf(challenge);
  const goal = goalOf(idgoal);
  if (!goal) throw new Error(`There is no goal ${idgoal}`);
  const quizzes = company.challengeQuizzes.filter((quiz) => quiz.idquizz === idquizz);
  const products = lessons.length ? productsIn(company, { lessons }) : [];
  const shown = new Set([...brands, ...products.map(({ idbrand }) => idbrand)]);
  return {
    settings: goal.scope,
    achievement_template: { title: goal.title, description: goal.description },
    lessons: products.flatMap(({ idlesson, idbrand, idproduct, emoji, tone }) => {
      const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
      if (!lesson) return [];
      const { title } = lesson;
      const picture = room(emoji, tone);
      return { idlesson: lesson.idlesson, idbrand, picture, title, products: [idproduct] };
    }),
    brands: company.brands
      .filter(({ idbrand }) => shown.has(idbrand))
      .map(({ idbrand, brand }) => ({ idbrand, brand })),
    categories_stores: company.categories
      .filter(({ idcategory_store }) => categories.includes(idcategory_store))
      .map(({ idcategory_store, name }) => ({ idcategory_store, category: name })),
    quizzes: quizzes.map((quiz) => ({
      idquizz: quiz.idquizz,
      count_question: quiz.questions.length,
    })),
    ranking: challengeRanking(company, challenge),
    members: company.members
      .filter(({ idmember }) => players.includes(idmember))
      .map((member) => rawMember(company, member)),
  };
}
