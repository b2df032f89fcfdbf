import { quizGenerator } from '@/records/quiz';
import type { SavedQuiz } from '@/state/products/data';
import { progressOf } from './savedRun';

const answers = [1, 2, 3, 4].map((idanswer) => ({ idanswer, answer: '', picture: null }));
const { questions } = quizGenerator({
  idquizz: 5,
  questions: [
    {
      ...{ idquestion: 11, type: 'CONNECT', question: '', picture: null, answers },
      correction: {
        answers: [
          [1, 2],
          [3, 4],
        ],
      },
    },
    {
      ...{ idquestion: 12, type: 'FILL', question: '#1 and #2', picture: null, answers },
      correction: { answers: { 1: 1, 2: 2 } },
    },
  ],
});

const pairs = [
  [2, 1],
  [3, 4],
];
const saved: SavedQuiz = { id: 5, step: 0, answers: { 11: pairs, 12: [] }, durations: { 11: 0 } };

it('resumes at the saved question, with its answer if that was validated', () => {
  expect(progressOf(saved, questions)).toEqual({
    step: 0,
    isFinal: true,
    answers: { 11: pairs, 12: [null, null] },
  });
  expect(progressOf({ ...saved, step: 1 }, questions)).toMatchObject({ step: 1, isFinal: false });
  expect(progressOf({ ...saved, durations: {} }, questions)?.answers[11]).toEqual([]);
});

it.each<[string, Partial<SavedQuiz>]>([
  ['has fewer questions', { step: 2 }],
  ['has another question', { answers: { 11: pairs, 13: [] } }],
  ['lacks a question', { answers: { ...saved.answers, 13: [] } }],
  ['has other answers', { answers: { 11: [[1, 9]], 12: [] } }],
  ['has another sentence', { answers: { 11: pairs, 12: [1, 2, 3] } }],
])('starts again if the quiz now %s', (_change, changes) => {
  expect(progressOf({ ...saved, ...changes }, questions)).toBeUndefined();
});
