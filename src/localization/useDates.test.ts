import { renderHook, waitFor } from '@testing-library/react-native';
import type { Language } from './languages';
import { useDates } from './useDates';

const mockTexts: { language: Language } = { language: 'en' };
jest.mock('./useTexts', () => ({ useTexts: () => mockTexts }));

it.each<[Language, string, string]>([
  ['en', '1st January', '30th December'],
  ['fr', '1er janvier', '30 décembre'],
  ['el', '1η Ιανουαρίου', '30 Δεκεμβρίου'],
  ['ru', '1 января', '30 декабря'],
  ['zh', '1日 1月', '30日 12月'],
])('writes a day and its month separately, as usual in %s', async (language, first, later) => {
  mockTexts.language = language;
  const { result } = await renderHook(useDates);
  const write = (date: string) =>
    `${result.current(date, 'ordinal')} ${result.current(date, 'month')}`;
  await waitFor(() => expect(write('2027-01-01')).toBe(first));
  expect(write('2026-12-30')).toBe(later);
});
