import { act, render, screen } from '@testing-library/react-native';
import { TypingTextAdvanced } from './TypingTextAdvanced';

jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => false }));

test('types on after a rest at punctuation, then drops the cursor and leaves the list alone', async () => {
  jest.useFakeTimers();
  const scrollToEnd = jest.fn();
  await render(<TypingTextAdvanced fullText="Hi, 🎉" flatListRef={{ current: { scrollToEnd } }} />);
  const shown = () => screen.getByLabelText('Hi, 🎉').props.children;
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

  await wait(100);
  expect(shown()).toBe('Hi,|');
  await wait(300);
  expect(shown()).toBe('Hi,|');
  await wait(300);
  expect(shown()).toBe('Hi, 🎉');
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
  await wait(2000);
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
});
