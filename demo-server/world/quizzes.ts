import type { RawQuestion } from '../../src/records/question.ts';
import { productQuestions } from './build/productQuestions.ts';
import { buildQuestion } from './build/questions.ts';
import { shuffled } from './seededRandom.ts';
import type { Company, Product } from './types.ts';

/** A question's id is that of its lesson times 100, plus its place. */
const QUESTIONS = 100;
export const lessonOfQuestion = (idquestion: number) => Math.floor(idquestion / QUESTIONS);

const seedsOf = (company: Company, product: Product) =>
  company.questions[product.name] ?? productQuestions(company, product);

/** Takes questions from the quizzes of the collection's products in turn. */
function collectionSeeds(company: Company, idlesson: number) {
  const collection = company.collections.find((entry) => entry.idlesson === idlesson);
  const quizzes = company.products
    .filter(({ idproduct }) => collection?.idproducts.includes(idproduct))
    .map((product) => seedsOf(company, product));
  return (quizzes[0] ?? []).map((seed, index) => quizzes[index % quizzes.length]?.[index] ?? seed);
}

/** The questions of a lesson's quiz: the same ones each time. */
export function quizQuestions(company: Company, idlesson: number): RawQuestion[] {
  const product = company.products.find((entry) => entry.idlesson === idlesson);
  const seeds = product ? seedsOf(company, product) : collectionSeeds(company, idlesson);
  return seeds.map((seed, index) => buildQuestion(seed, idlesson * QUESTIONS + index + 1));
}

/** Draws questions from the quizzes of these lessons. Each has its product's name as the title. */
export function drawQuestions(
  company: Company,
  idlessons: readonly number[],
  count: number,
  random = Math.random,
): RawQuestion[] {
  // `count` lessons have enough questions, even if there are thousands of lessons.
  const lessons = shuffled(idlessons, random).slice(0, count);
  const questions = lessons.flatMap((idlesson) => {
    const title = company.products.find((product) => product.idlesson === idlesson)?.name;
    return quizQuestions(company, idlesson).map((question) => ({ ...question, title }));
  });
  return shuffled(questions, random).slice(0, count);
}

/** Builds a question again from its id, so that questions needn't be stored. */
export const questionById = (company: Company, idquestion: number) =>
  quizQuestions(company, lessonOfQuestion(idquestion)).find(
    (question) => question.idquestion === idquestion,
  );
