import { act, renderHook } from '@testing-library/react-native';
import { useIsStable } from './useIsStable';

jest.useFakeTimers();

it('gives what has just come a moment, as well as what has just changed', async () => {
  const { result, rerender } = await renderHook(useIsStable<number>, { initialProps: 1 });
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  for (const value of [1, 2]) {
    await rerender(value);
    await pass(300);
    expect(result.current).toBe(false);
    await pass(100);
    expect(result.current).toBe(true);
  }
});
