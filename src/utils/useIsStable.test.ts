import { act, renderHook } from '@testing-library/react-native';
import { useIsStable } from './useIsStable';

jest.useFakeTimers();

it('a value is stable only a moment after the first render, and after each change', async () => {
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
