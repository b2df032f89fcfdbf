import { chance } from '../chance.ts';
import { drawQuestions, lessonOfQuestion } from '../quizzes.ts';
import type { ChallengeQuiz, Company } from '../types.ts';

const QUESTIONS = 10;

/** The quiz of the team challenge that Home announces: ten questions on one category. */
export function buildChallengeQuiz(company: Company): ChallengeQuiz {
  const { store, categories, products, brands, lessons } = company;
  const inside = products.filter(
    (product) => product.idcategory_store === categories[1]?.idcategory_store,
  );
  const idlessons = inside.flatMap(({ idlesson }) => idlesson ?? []);
  const questions = drawQuestions(company, idlessons, QUESTIONS, chance(store.idstore));
  return {
    idquizz: store.idstore,
    title: 'The big sound week',
    questions: questions.map((question) => {
      const idlesson = lessonOfQuestion(question.idquestion);
      const product = inside.find((entry) => entry.idlesson === idlesson);
      return {
        ...question,
        metadata: {
          lesson: lessons.find((entry) => entry.idlesson === idlesson)?.title ?? '',
          brand: brands.find(({ idbrand }) => idbrand === product?.idbrand)?.brand ?? '',
        },
      };
    }),
    runs: [],
  };
}
