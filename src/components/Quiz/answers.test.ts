import {
  type Given,
  type QuestionType,
  questionGenerator,
  type RawCorrection,
} from '@/records/question';
import { answerAfterTap, emptyAnswer, isComplete } from './given';
import { isRight, markOf } from './judge';

function ask(type: QuestionType, question: string, answers: RawCorrection, ids = [1, 2, 3, 4]) {
  return questionGenerator({
    idquestion: 7,
    type,
    question,
    picture: null,
    answers: ids.map((idanswer) => ({ idanswer, answer: `${idanswer}`, picture: null })),
    correction: { answers },
  });
}

const choice = ask('MULTIPLE_CHOICE', 'Which?', [1, 2]);
const binary = ask('BINARY', 'Is it?', [2], [1, 2]);
const fill = ask('FILL', "L'(#2) comes before #1:", { 1: 1, 2: 2 });
const connect = ask('CONNECT', 'What goes with what?', [
  [1, 2],
  [3, 4],
]);

test.each<[string, typeof choice, taps: number[], given: Given, complete: boolean, right: boolean]>(
  [
    ['a choice toggles', choice, [1, 3, 3], [1], true, false],
    ['a choice taken back leaves none', choice, [1, 1], [], false, false],
    ['all right answers, in any order', choice, [2, 1], [2, 1], true, true],
    ['a wrong answer among right ones', choice, [2, 1, 3], [2, 1, 3], true, false],
    ['the second of two answers replaces the first', binary, [1, 2, 2], [2], true, true],
    ['the first blank of the sentence is filled first', fill, [2], [null, 2], false, false],
    ['all blanks filled', fill, [2, 1, 3], [1, 2], true, true],
    ['an answer taken out frees its blank', fill, [1, 2, 1, 3], [2, 3], true, false],
    ['pairs are final, in the order of taps', connect, [2, 1, 1, 3], [[2, 1], [3]], false, false],
    [
      'all pairs right',
      connect,
      [2, 1, 3, 4],
      [
        [2, 1],
        [3, 4],
      ],
      true,
      true,
    ],
    [
      'wrong pairs',
      connect,
      [1, 3, 2, 4],
      [
        [1, 3],
        [2, 4],
      ],
      true,
      false,
    ],
  ],
)('%s', (_name, question, taps, given, complete, right) => {
  const answer = taps.reduce(
    (held, id) => answerAfterTap(question, held, id),
    emptyAnswer(question),
  );
  expect(answer).toEqual(given);
  expect(isComplete(question, answer)).toBe(complete);
  expect(isRight(question, answer)).toBe(right);
});

test.each<[string, typeof choice, Given, marks: string]>([
  ['a choice', choice, [1, 3], 'right missed wrong open'],
  ['one of two, which leaves the other unmarked', binary, [1], 'wrong open'],
  ['an answer in the wrong blank', fill, [3, 1], 'wrong missed wrong open'],
  ['pairs', connect, [[1, 2], [3]], 'right right wrong open'],
])('marks each answer of %s', (_name, question, given, marks) => {
  const judged = question.answers.map(({ id }) => markOf(question, given, id, true));
  expect(judged.join(' ')).toBe(marks);
});

test.each<[string, typeof choice, taps: number[]]>([
  ['no answers', ask('CHAT', 'Well?', [], []), []],
  ['fewer answers than blanks', ask('FILL', '#1 and #2', { 1: 1, 2: 1 }, [1]), [1]],
  [
    'one partner for two answers',
    ask(
      'CONNECT',
      '',
      [
        [1, 3],
        [2, 3],
      ],
      [1, 2, 3],
    ),
    [1, 3, 2],
  ],
  [
    'a missing partner',
    ask('CONNECT', '', [
      [1, 2],
      [3, 9],
    ]),
    [1, 2, 3],
  ],
])('the member can go on from a question with %s', (_name, question, taps) => {
  const given = taps.reduce(
    (held, id) => answerAfterTap(question, held, id),
    emptyAnswer(question),
  );
  expect(isComplete(question, given)).toBe(true);
});
