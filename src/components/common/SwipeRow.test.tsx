import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Animated } from 'react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { SwipeRow } from './SwipeRow';
import { Text } from './Text';

jest.mock('@/utils/useReducedMotion', () => ({ useReducedMotion: () => false }));

function Row() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <SwipeRow label="Mine" hints isOpen={isOpen} onChange={setIsOpen} behind={<Text>Delete</Text>}>
      <Text>Mine</Text>
    </SwipeRow>
  );
}

it('hints once at the buttons behind it, not each time it closes', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const swings = jest.spyOn(Animated, 'sequence');
  const wait = () => act(async () => jest.advanceTimersByTime(3000));
  await renderWithStore(<Row />);
  await wait();
  expect(swings).toHaveBeenCalledTimes(1);

  const dots = screen.getByRole('button', { name: 'Show more: Mine' });
  await user.press(dots);
  expect(screen.getByText('Delete')).toBeOnTheScreen();
  await user.press(dots);
  await wait();
  expect(swings).toHaveBeenCalledTimes(1);
});
