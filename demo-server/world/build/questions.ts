/*
 * Turns a question seed into the record for the app. Texts are lined up with the right ones first
 * and numbered in that order, and the correction is read from these positions. Only afterwards are
 * the answers put in the order in which they appear.
 */
import type { RawAnswer, RawCorrection, RawQuestion } from '../../../src/records/question.ts';
import { thing } from '../../pictures/addresses.ts';
import type { QuestionSeed } from '../companies/questions.ts';
import { seededRandom, shuffled } from '../seededRandom.ts';

/**
 * Each question owns ten ids: question 7 has 70 to 79. An eleventh text would take an id of the
 * next question.
 */
const ANSWERS = 10;

function answer(type: QuestionSeed['type'], text: string, idanswer: number): RawAnswer {
  if (type !== 'CAROUSEL') return { idanswer, answer: text, picture: null };
  // "🧦 Hiking socks" becomes the picture of 🧦 and the text "Hiking socks".
  const [emoji = '', ...words] = text.split(' ');
  return { idanswer, answer: words.join(' '), picture: thing(emoji, idanswer) };
}

function correction(seed: QuestionSeed, ids: number[]): RawCorrection {
  if (seed.type === 'CONNECT') {
    // The pairs were flattened, so the second pair has the ids at positions 2 and 3.
    return seed.pairs.map((_, index) => [ids[2 * index], ids[2 * index + 1]] as [number, number]);
  }
  const right = ids.slice(0, seed.right.length);
  if (seed.type !== 'FILL') return right;
  // Gaps count from 1, like #1 and #2 in the text: ids 70 and 71 become { 1: 70, 2: 71 }.
  return Object.fromEntries(right.map((id, index) => [index + 1, id]));
}

export function buildQuestion(seed: QuestionSeed, idquestion: number): RawQuestion {
  const { type, question } = seed;
  const texts = seed.type === 'CONNECT' ? seed.pairs.flat() : [...seed.right, ...seed.wrong];
  const answers = texts.map((text, index) => answer(type, text, idquestion * ANSWERS + index));
  const ids = answers.map(({ idanswer }) => idanswer);
  // Binary answers are sorted in descending order, so their place doesn't reveal which is right.
  // The others are shuffled by the question's id and `ids` stays as it was.
  return {
    idquestion,
    type,
    question,
    picture: null,
    answers:
      type === 'BINARY'
        ? answers.toSorted((one, other) => other.answer.localeCompare(one.answer))
        : shuffled(answers, seededRandom(idquestion)),
    correction: { answers: correction(seed, ids) },
  };
}
