/** @jest-environment node */
import { codes } from '../pictures/addresses.ts';
import { emojiData } from '../pictures/emoji.ts';
import type { QuestionSeed } from './companies/questions.ts';
import { createWorld } from './createWorld.ts';
import { quizQuestions } from './quizzes.ts';

const { companies } = createWorld();
const written = companies.flatMap(({ questions }) => Object.values(questions).flat());

/** Faults that make a question impossible to answer, or its answers ambiguous. */
function faultsOf(seed: QuestionSeed): string[] {
  const texts = seed.type === 'CONNECT' ? seed.pairs.flat() : [...seed.right, ...seed.wrong];
  const faults = {
    'too few or too many answers': texts.length < 2 || texts.length > 10,
    'two answers alike': new Set(texts).size < texts.length,
    'no right answer': seed.type !== 'CONNECT' && seed.right.length === 0,
    'blanks that are not #1, #2 … in this order':
      seed.type === 'FILL' &&
      (seed.question.match(/#\d+/g) ?? []).join() !== seed.right.map((_, i) => `#${i + 1}`).join(),
    'an emoji without a picture':
      seed.type === 'CAROUSEL' &&
      !texts.every((text) => emojiData(codes(text.split(' ')[0] ?? ''))),
  };
  return Object.entries(faults).flatMap(([fault, found]) => (found ? fault : []));
}

test('every written question can be answered', () => {
  const faulty = written.map((seed) => [seed.question, ...faultsOf(seed)]);
  expect(faulty.filter(([, ...faults]) => faults.length)).toEqual([]);
});

test('questions are written for products that exist', () => {
  for (const { questions, products } of companies) {
    const names = new Set(products.map(({ name }) => name));
    expect(Object.keys(questions).filter((name) => !names.has(name))).toEqual([]);
  }
});

test('a collection has its own lesson, which asks no question twice', () => {
  for (const company of companies) {
    for (const { idlesson } of company.collections) {
      expect(company.products.filter((product) => product.idlesson === idlesson)).toEqual([]);
      const questions = quizQuestions(company, idlesson).map(({ question }) => question);
      expect(questions.length).toBeGreaterThan(0);
      expect(new Set(questions).size).toBe(questions.length);
    }
  }
});
