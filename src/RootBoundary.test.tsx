import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootBoundary } from './RootBoundary';

function App({ held }: { held: { isBroken: boolean } }) {
  if (held.isBroken) throw new Error('An unreadable record');
  return <Text>The app</Text>;
}

it('retries after a crash, and removes the cause if the retry crashes too', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const held = { isBroken: true };
  const repair = jest.fn(async () => {
    held.isBroken = false;
  });
  const app = () => (
    <RootBoundary onFailedAgain={repair}>
      <App held={held} />
    </RootBoundary>
  );
  const { rerender } = await render(app());
  await fireEvent.press(screen.getByRole('button'));
  expect(repair).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button'));
  expect(await screen.findByText('The app')).toBeTruthy();

  // Another crash, much later, is retried before anything is removed.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  held.isBroken = true;
  await rerender(app());
  await fireEvent.press(screen.getByRole('button'));
  expect(repair).toHaveBeenCalledTimes(1);
});
