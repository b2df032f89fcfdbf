import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Image } from './Image';
import { Text } from './Text';

test('a picture that failed to load is retried when the member returns to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(
    <Image
      source="https://shop.example/lamp.png"
      label="Lamp"
      fallback={<Text>No picture</Text>}
    />,
  );
  await fireEvent(screen.getByLabelText('Lamp'), 'error', { nativeEvent: {} });
  expect(screen.getByText('No picture')).toBeOnTheScreen();
  await act(async () => {
    for (const [, listener] of listen.mock.calls) listener('active');
  });
  expect(screen.getByLabelText('Lamp')).toBeOnTheScreen();
});
