import { screen, userEvent } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { Button } from './Button';
import { ButtonTag } from './ButtonTag';

test.each([
  ['ready', {}, 1],
  ['disabled', { disabled: true }, 0],
  ['loading', { loading: true }, 0],
])('a press on a button that is %s', async (_, state, presses) => {
  const onPress = jest.fn();
  await renderWithStore(<Button label="Send" onPress={onPress} {...state} />);
  await userEvent.setup().press(screen.getByRole('button', { name: 'Send' }));
  // The handler must not get the event as an argument.
  expect(onPress.mock.calls).toEqual(Array(presses).fill([]));
});

test.each([
  ['keeps its own state', {}, true],
  ['is kept off by its screen', { useExternalStatus: true, externalStatus: false }, false],
])('a filter chip that %s', async (_, status, isOn) => {
  const onPress = jest.fn();
  const look = { backgroundColor: '#000000', color: '#FFFFFF' };
  await renderWithStore(
    <ButtonTag
      label="Sony"
      onPress={onPress}
      activeColor={look}
      inactiveColor={look}
      {...status}
    />,
  );
  await userEvent.setup().press(screen.getByRole('checkbox', { name: 'Sony' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('checkbox', { checked: isOn })).toBeOnTheScreen();
});
