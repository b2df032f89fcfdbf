import { screen, userEvent } from '@testing-library/react-native';
import { act } from 'react';
import { renderWithStore } from '@/testing/renderWithStore';
import { DialogHost } from './DialogHost';
import { showDialog } from './showDialog';

test('dialogs open one after another, and each returns its own answer', async () => {
  await renderWithStore(<DialogHost />);
  const answers: ReturnType<typeof showDialog>[] = [];
  await act(async () => {
    answers.push(showDialog({ title: 'Leave?', confirm: 'Leave', cancel: 'Stay' }));
    answers.push(showDialog({ text: 'There is a new version.', confirm: 'Fine' }));
  });
  const user = userEvent.setup();
  expect(screen.queryByText('There is a new version.')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Stay' }));
  await user.press(screen.getByRole('button', { name: 'Fine' }));
  expect(await Promise.all(answers)).toEqual([false, true]);
  expect(screen.queryByRole('button')).toBeNull();
});
