import { renderHook, waitFor } from '@testing-library/react-native';
import { useDates } from './useDates';

jest.mock('./useTexts', () => ({ useTexts: () => ({ language: 'fr' }) }));

it('counts only the first day of a French month', async () => {
  const { result } = await renderHook(useDates);
  await waitFor(() => expect(result.current('2027-01-01', 'ordinal')).toBe('1er'));
  expect(result.current('2026-12-30', 'ordinal')).toBe('30');
});
