/*
 * Builds quizzes whose questions say which lesson and brand they come from. The team quiz collects
 * the lessons of one category, draws questions from them and passes these on to be labelled.
 */
import type { RawQuestion } from '../../../src/records/question.ts';
import { drawQuestions, lessonOfQuestion } from '../quizzes.ts';
import { seededRandom } from '../seededRandom.ts';
import type { ChallengeQuiz, Company } from '../types.ts';

const QUESTIONS = 10;

/** A quiz with questions from several lessons. Each question names its lesson and brand. */
export function challengeQuiz(
  { products, brands, lessons }: Company,
  idquizz: number,
  title: string,
  questions: RawQuestion[],
): ChallengeQuiz {
  // A lesson without a product of its own, such as a collection's, gets an empty brand, and so
  // does a product without a brand.
  const withSource = (question: RawQuestion) => {
    const idlesson = lessonOfQuestion(question.idquestion);
    const product = products.find((entry) => entry.idlesson === idlesson);
    const lesson = lessons.find((entry) => entry.idlesson === idlesson)?.title ?? '';
    const brand = brands.find(({ idbrand }) => idbrand === product?.idbrand)?.brand ?? '';
    return { ...question, metadata: { lesson, brand } };
  };
  return { idquizz, title, questions: questions.map(withSource), runs: [] };
}

/** The quiz of the team challenge on Home: ten questions about one category. */
export function buildChallengeQuiz(company: Company): ChallengeQuiz {
  const { store, categories, products } = company;
  const inside = products.filter(
    (product) => product.idcategory_store === categories[1]?.idcategory_store,
  );
  // Products without a lesson have a null id, which becomes an empty list and disappears.
  const idlessons = inside.flatMap(({ idlesson }) => idlesson ?? []);
  // The store's id seeds the draw and also serves as the quiz's id.
  const questions = drawQuestions(company, idlessons, QUESTIONS, seededRandom(store.idstore));
  return challengeQuiz(company, store.idstore, 'The big sound week', questions);
}
