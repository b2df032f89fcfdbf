import { act, renderHook } from '@testing-library/react-native';
import { useRowsWithExit } from './useRowsWithExit';

jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => false }));

/** Puts leaving rows in brackets. */
const read = (rows: ReturnType<typeof useRowsWithExit<string>>) =>
  rows.map(({ item, isLeaving }) => (isLeaving ? `(${item})` : item)).join(' ');

test('removed rows stay in place for a moment', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook(
    ({ items }: { items: string[] }) => useRowsWithExit([...items], (item) => item),
    { initialProps: { items: ['a', 'b', 'c', 'c'] } },
  );
  await rerender({ items: ['b', 'c', 'new'] });
  expect(read(result.current)).toBe('(a) b c (c) new');
  // A row that returns while it leaves is listed only once.
  await rerender({ items: ['a', 'c', 'new'] });
  expect(read(result.current)).toBe('a (b) c (c) new');
  await act(async () => jest.advanceTimersByTime(300));
  expect(read(result.current)).toBe('a c new');
  jest.useRealTimers();
});
