import { screen, userEvent } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { LearningLessonCard } from './LearningLessonCard';

const lamp = { name: 'Lamp', picture: null };

it('a pinned lesson can be unpinned without opening it, and shows no medal', async () => {
  const [onPress, onUnpin] = [jest.fn(), jest.fn(async () => {})];
  await renderWithStore(
    <LearningLessonCard {...lamp} medal="GOLD" onPress={onPress} onUnpin={onUnpin} />,
  );
  expect(screen.queryByLabelText('Gold medal')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: /: Lamp$/ }));
  expect([onPress.mock.calls.length, onUnpin.mock.calls.length]).toEqual([0, 1]);
});

it("shows the rating with one decimal, and an offer's first and last day", async () => {
  const period = { startAt: '2027-03-01', endAt: '2027-03-31 23:59:59' };
  await renderWithStore(
    <LearningLessonCard {...lamp} rating={4} period={period} onPress={() => {}} />,
  );
  expect(screen.getByText('4.0')).toBeOnTheScreen();
  expect(screen.getByText('from 01/03/2027 to 31/03/2027')).toBeOnTheScreen();
});
