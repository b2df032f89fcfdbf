import { act, render, screen, userEvent } from '@testing-library/react-native';
import { TypingTextAdvanced } from './TypingTextAdvanced';

jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => false }));

beforeEach(() => jest.useFakeTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

async function type(fullText: string) {
  await render(<TypingTextAdvanced fullText={fullText} />);
  return () => screen.getByLabelText(fullText).props.children;
}

test('pauses at punctuation, and hides the cursor at the end', async () => {
  const shown = await type('Hi, 🎉');
  await wait(100);
  expect(shown()).toBe('Hi,|');
  await wait(300);
  expect(shown()).toBe('Hi,|');
  await wait(300);
  expect(shown()).toBe('Hi, 🎉');
});

test('shows the whole text after a tap, for good', async () => {
  const shown = await type('One. Two. Three.');
  await wait(100);
  expect(shown()).toBe('One.|');
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText(/One/));
  expect(shown()).toBe('One. Two. Three.');
  await wait(2000);
  expect(shown()).toBe('One. Two. Three.');
});
