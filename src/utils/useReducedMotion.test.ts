import { renderHook, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

test('once the device has answered, new components never move', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const first = await renderHook(useReducedMotion);
  await waitFor(() => expect(first.result.current).toBe(true));
  const answers: boolean[] = [];
  await renderHook(() => answers.push(useReducedMotion()));
  expect(answers[0]).toBe(true);
});
