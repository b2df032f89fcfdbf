import { settingsGenerator } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';
import { quizColorGenerator } from './quizColorGenerator';

test('colours that a company has not set fall back to ours', () => {
  const { quiz } = settingsGenerator({ qz_select: '7600FF', qz_select_txt_color: 'FFFFFF' });
  const { selected, correct } = quizColors;
  expect(quizColorGenerator('chosen', quiz)).toEqual({ ...selected, color: '#FFFFFF' });
  expect(quizColorGenerator('missed', quiz)).toEqual({ ...correct, color: '#FFFFFF' });
  expect(quizColorGenerator('missed', null)).toEqual(correct);
});
