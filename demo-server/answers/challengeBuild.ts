import type { RawChallengeBuild, RawChallengeQuestion } from '../../src/records/teamChallenge.ts';
import { room } from '../pictures/addresses.ts';
import { GOALS, type Goal } from '../world/goals.ts';
import { type LessonScope, productsIn } from '../world/lessonScope.ts';
import { drawQuestions, lessonOfQuestion } from '../world/quizzes.ts';
import { takesPart } from '../world/standings.ts';
import { ledBy } from '../world/teams.ts';
import type { Company, Member, Product } from '../world/types.ts';
import { rawMember } from './member.ts';

const QUESTIONS = { min_questions: 5, max_questions: 20 };

type Choices = Omit<RawChallengeBuild, 'achievements' | 'members'>;

/** Categories or brands with the number of their lessons, without empty ones. */
function counted<T>(
  headings: T[],
  products: Product[],
  isUnder: (one: Product, heading: T) => boolean,
) {
  return headings.flatMap((heading) => {
    const lessons = products.filter((product) => isUnder(product, heading)).length;
    return lessons ? [{ heading, lessons }] : [];
  });
}

function lessonsFor({ lessons, brands }: Company, products: Product[], team: Member[]) {
  const productOf = new Map(products.map((product) => [product.idlesson, product]));
  return lessons.flatMap(({ idlesson, title }) => {
    const product = productOf.get(idlesson);
    if (!product) return [];
    const done = team.filter(({ results }) =>
      results.some((result) => result.idlesson === idlesson && result.medal !== 'NONE'),
    );
    return {
      idlesson,
      title,
      brand: brands.find(({ idbrand }) => idbrand === product.idbrand)?.brand ?? '',
      members_completed: done.length,
      members_available: team.length,
      picture: room(product.emoji, product.tone),
    };
  });
}

function questionsFrom(company: Company, products: Product[]): RawChallengeQuestion[] {
  const ids = products.flatMap(({ idlesson }) => idlesson ?? []);
  return drawQuestions(company, ids, QUESTIONS.max_questions).map(({ idquestion, question }) => {
    const idlesson = lessonOfQuestion(idquestion);
    const about = products.find((product) => product.idlesson === idlesson);
    const category = company.categories.find(
      (entry) => entry.idcategory_store === about?.idcategory_store,
    );
    return {
      idquizz_question: idquestion,
      question,
      category: category?.name ?? '',
      lesson: company.lessons.find((lesson) => lesson.idlesson === idlesson)?.title ?? '',
    };
  });
}

function choicesFor(company: Company, team: Member[], goal: Goal, chosen: LessonScope): Choices {
  const { categories, brands } = chosen;
  const products = productsIn(company, chosen);
  const asks = goal.scope.filters_questions === 'on' && (categories?.length || brands?.length);
  const questions = asks ? questionsFrom(company, products) : [];
  return {
    settings: { ...goal.scope, ...QUESTIONS, count: questions.length },
    // The chosen brands filter the categories, and the chosen categories filter the brands.
    categories_stores: counted(
      company.categories,
      productsIn(company, { brands }),
      (product, category) => product.idcategory_store === category.idcategory_store,
    ).map(({ heading, lessons }) => ({
      idcategory_store: heading.idcategory_store,
      category: heading.name,
      lessons,
    })),
    brands: counted(
      company.brands,
      productsIn(company, { categories }),
      (product, brand) => product.idbrand === brand.idbrand,
    ).map(({ heading: { idbrand, brand }, lessons }) => ({ idbrand, brand, lessons })),
    lessons: lessonsFor(company, products, team),
    questions,
  };
}

export function rawChallengeBuild(
  company: Company,
  manager: Member,
  goal: Goal | undefined,
  chosen: LessonScope,
): RawChallengeBuild {
  const team = ledBy(company, manager);
  return {
    achievements: GOALS.map(({ idachievement, title, code, description }) => ({
      ...{ idachievement, title, code, description },
      eligible: 'yes',
    })),
    members: team.map((member) => ({
      ...rawMember(company, member),
      eligible: takesPart(member) ? 'yes' : 'no',
    })),
    ...(goal && choicesFor(company, team, goal, chosen)),
  };
}
