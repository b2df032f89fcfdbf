import { settingsGenerator } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';
import { quizColorGenerator } from './quizColorGenerator';

const { base, selected, correct, wrong } = quizColors;

test.each([
  ['chosen', 1, false, selected],
  ['not chosen', 3, false, base],
  ['chosen and wrong', 1, true, wrong],
  ['right but not chosen', 2, true, correct],
  ['neither', 3, true, base],
])('an answer that is %s', (_, id, confirm, colors) => {
  expect(quizColorGenerator({ id, confirm, selected: [1], corrections: [2] })).toEqual(colors);
});

test.each([
  ['in a right pair', 1, correct],
  ['in a pair that mixes two', 2, wrong],
  ['without a partner', 3, correct],
  ['not chosen', 4, base],
])('a matching answer that is %s', (_, id, colors) => {
  const corrections: [number, number][] = [
    [1, 11],
    [2, 12],
    [3, 13],
    [4, 14],
  ];
  const response: [number, number][] = [
    [1, 11],
    [2, 14],
  ];
  const answer = {
    id,
    confirm: true,
    isConnect: true,
    selected: [1, 11, 2, 14, 3],
    corrections,
    response,
  };
  expect(quizColorGenerator(answer)).toEqual(colors);
});

test('a company names only some of its colours', () => {
  const settings = settingsGenerator({ qz_select: '112233', qz_select_txt_color: 'FFFFFF' }).quiz;
  const answer = { id: 1, selected: [1], corrections: [2], settings };
  expect(quizColorGenerator({ ...answer, confirm: false }).backgroundColor).toBe('#112233');
  expect(quizColorGenerator({ ...answer, id: 2, confirm: true })).toEqual(correct);
  expect(quizColorGenerator({ ...answer, confirm: true })).toEqual(wrong);
});
