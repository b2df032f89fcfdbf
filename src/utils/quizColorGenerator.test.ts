import { settingsGenerator } from '@/records/settings/storeSettings';
import { quizColors } from '@/theme/quizColors';
import { quizColorGenerator } from './quizColorGenerator';

test('a company names only some of its colours, one of them like ours', () => {
  const { quiz } = settingsGenerator({ qz_select: '7600FF', qz_select_txt_color: 'FFFFFF' });
  const { selected, correct } = quizColors;
  expect(quizColorGenerator('chosen', quiz)).toEqual({ ...selected, color: '#FFFFFF' });
  expect(quizColorGenerator('missed', quiz)).toEqual({ ...correct, color: '#FFFFFF' });
  expect(quizColorGenerator('missed', null)).toEqual(correct);
});
