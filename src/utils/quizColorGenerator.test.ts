import { settingsGenerator } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';
import { quizColorGenerator } from './quizColorGenerator';

test('a company names only some of its colours', () => {
  const { quiz } = settingsGenerator({ qz_select: '112233', qz_select_txt_color: 'FFFFFF' });
  const chosen = { backgroundColor: '#112233', color: '#FFFFFF' };
  expect(quizColorGenerator('chosen', quiz)).toEqual(chosen);
  expect(quizColorGenerator('missed', quiz)).toEqual(quizColors.correct);
  expect(quizColorGenerator('wrong', quiz)).toEqual(quizColors.wrong);
});
