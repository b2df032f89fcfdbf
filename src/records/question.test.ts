import { type QuestionType, questionGenerator, type RawCorrection } from '@/records/question';

const answers = [11, 12, 13].map((idanswer) => ({
  idanswer,
  answer: `${idanswer}`,
  picture: null,
}));

type Case = [kind: string, QuestionType, sent: RawCorrection, right: number[], answers: unknown[]];

test.each<Case>([
  ['a choice', 'MULTIPLE_CHOICE', [13, 11], [11, 13], [13, 11]],
  ['blanks, sent out of order', 'FILL', { 2: 12, 1: 11 }, [11, 12], [11, 12]],
  ['pairs: no answer is right by itself', 'CONNECT', [[11, 12]], [], [[11, 12]]],
  ['pairs, sent as records', 'CONNECT', { 1: { 1: 11, 2: 12 } } as never, [], [[11, 12]]],
])('finds the right answers of %s', (_kind, type, sent, right, correction) => {
  const ask = (sent: RawCorrection) =>
    questionGenerator({
      idquestion: 1,
      type,
      question: '#1 and #2',
      picture: null,
      answers,
      correction: { answers: sent },
    });
  const question = ask(sent);
  expect(question.answers.filter(({ isCorrect }) => isCorrect).map(({ id }) => id)).toEqual(right);
  expect(question.correction).toEqual({ fills: sent, answers: correction });
  const asTexts = JSON.stringify(sent).replace(/\b1\d\b/g, '"$&"');
  expect(ask(JSON.parse(asTexts))).toEqual(question);
});

it.each([[[12, 11]], [{ 0: 12, 1: 11 }]])(
  'fills the blanks in order from a plain list: %j',
  (answers) => {
    const sent = { type: 'FILL', correction: { answers } } as never;
    expect(questionGenerator(sent).correction.fills).toEqual({ 1: 12, 2: 11 });
  },
);

it('reads answers that come as numbers', () => {
  const sent = { answers: [{ idanswer: 11, answer: 0, picture: null }] } as never;
  expect(questionGenerator(sent).answers).toMatchObject([{ content: '0' }]);
});
