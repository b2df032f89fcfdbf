import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithStore } from '@/testing/renderWithStore';
import { colors } from '@/theme/theme';
import { Form } from './Form';
import { Input } from './Input';
import { legible } from './legible';

function SignIn({ onSubmit }: { onSubmit: () => void }) {
  const [email, setEmail] = useState('');
  return (
    <Form onSubmit={onSubmit}>
      <Input kind="login" placeholder="E-mail" value={email} onChangeText={setEmail} />
      <Input kind="password" placeholder="Password" isValid={false} feedback="Wrong password" />
    </Form>
  );
}

test('the return key goes on to the next field, and submits from the last', async () => {
  const onSubmit = jest.fn();
  await renderWithStore(<SignIn onSubmit={onSubmit} />);
  await fireEvent(screen.getByLabelText('E-mail'), 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('a refused password keeps its text, says why, and can be shown and cleared', async () => {
  const onReset = jest.fn();
  await renderWithStore(
    <Input
      kind="password"
      placeholder="Password"
      isValid={false}
      feedback="No"
      onReset={onReset}
    />,
  );
  const field = screen.getByLabelText('Password');
  const user = userEvent.setup();
  await user.type(field, 'secret');
  expect(field.props).toMatchObject({ secureTextEntry: true, autoComplete: 'current-password' });
  await user.press(screen.getByLabelText('Show the password'));
  expect(field.props.secureTextEntry).toBe(false);
  screen.getByText('No');
  await user.press(screen.getByLabelText('Clear'));
  expect(onReset).toHaveBeenCalledTimes(1);
});

test.each([
  ['not judged yet', null, false],
  ['accepted', true, true],
  ['refused', false, true],
  ['refused with an error text', 'KO', true],
])('feedback on a text that is %s', async (_, isValid, isShown) => {
  await renderWithStore(<Input placeholder="Code" isValid={isValid} feedback="Feedback" />);
  expect(screen.queryByText('Feedback') !== null).toBe(isShown);
  expect(screen.queryByLabelText('Clear') !== null).toBe(isShown);
});

test('the placeholder is readable on a white page', async () => {
  await renderWithStore(<Input color={colors.profil} placeholder="Find a user" />);
  const { placeholderTextColor } = screen.getByPlaceholderText('Find a user').props;
  expect(legible(placeholderTextColor, colors.white, 4.5)).toBe(colors.grey);
});
