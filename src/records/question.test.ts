import { questionGenerator, type RawCorrection } from '@/records/question';

const answers = [11, 12, 13].map((idanswer) => ({
  idanswer,
  answer: `${idanswer}`,
  picture: null,
}));

test.each<[kind: string, sent: RawCorrection, right: number[], correction: unknown[]]>([
  ['a choice', [13, 11], [11, 13], [13, 11]],
  ['blanks, sent out of order', { 2: 12, 1: 11 }, [11, 12], [11, 12]],
  ['pairs: no answer is right by itself', [[11, 12]], [], [[11, 12]]],
])('tells the right answers of %s', (_kind, sent, right, correction) => {
  const ask = (sent: RawCorrection) =>
    questionGenerator({
      idquestion: 1,
      type: 'FILL',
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

it('reads figures that come as numbers', () => {
  const sent = { answers: [{ idanswer: 11, answer: 0, picture: null }] } as never;
  expect(questionGenerator(sent).answers).toMatchObject([{ content: '0' }]);
});
