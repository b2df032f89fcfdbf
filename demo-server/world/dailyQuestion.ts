import type { QuestionType, RawQuestion } from '../../src/records/question.ts';
import { quizQuestions } from './quizzes.ts';
import { seededRandom, shuffled } from './seededRandom.ts';
import type { Company, Lesson } from './types.ts';

/** The kind of question changes daily, in this order. */
const KINDS: QuestionType[] = ['CHAT', 'BINARY', 'CAROUSEL', 'MULTIPLE_CHOICE', 'CONNECT', 'FILL'];

/** The same question for all members of a company. It only repeats once all have been asked. */
export function dailyQuestion(
  company: Company,
  day: number,
): { question: RawQuestion; lesson: Lesson } | undefined {
  const place = day % KINDS.length;
  const kind = KINDS[place];
  // Only hand-written questions: the generated ones ask for figures.
  const able = company.products.filter(({ name, idlesson }) =>
    idlesson ? company.questions[name]?.some(({ type }) => type === kind) : false,
  );
  const turn = Math.floor(day / KINDS.length) % able.length;
  const idlesson = shuffled(able, seededRandom(company.store.idstore + place))[turn]?.idlesson;
  const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
  const question = quizQuestions(company, idlesson ?? 0).find(({ type }) => type === kind);
  return lesson && question && { question, lesson };
}
