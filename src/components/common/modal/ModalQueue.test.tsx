import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { Button } from '../Button';
import { Modal } from '../Modal';
import { showDialog } from '../showDialog';

/** iOS calls `onDismiss` once a modal is gone. Here, pressing "gone" does. */
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  default({ visible, onDismiss, children }: Record<string, never>) {
    const { Text } = jest.requireActual('react-native');
    if (visible) return children;
    return onDismiss ? <Text onPress={onDismiss}>gone</Text> : null;
  },
}));

function Screen() {
  const [shown, setShown] = useState<'menu' | 'question' | null>('menu');
  return (
    <>
      <Modal isVisible={shown === 'menu'} onClose={() => {}} label="Menu">
        <Button label="Remove" onPress={() => setShown('question')} />
        <Button label="Ask" onPress={() => void showDialog({ text: 'Sure?', confirm: 'Yes' })} />
        <Button
          label="Leave"
          onPress={async () => {
            await showDialog({ text: 'Really leave?', confirm: 'Yes' });
            setShown(null);
          }}
        />
      </Modal>
      <Modal isVisible={shown === 'question'} onClose={() => {}} label="Question">
        <Text>Really?</Text>
      </Modal>
    </>
  );
}

test('a second modal waits for the first to close, but a dialog opens over it', async () => {
  await renderWithStore(<Screen />);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Ask' }));
  await user.press(screen.getByRole('button', { name: 'Yes' }));
  expect(screen.queryByText('Sure?')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Remove' }));
  expect(screen.queryByText('Really?')).toBeNull();
  await user.press(await screen.findByText('gone'));
  screen.getByText('Really?');
});

test('a modal closes only after the dialog over it', async () => {
  await renderWithStore(<Screen />);
  const user = userEvent.setup();
  await user.press(await screen.findByRole('button', { name: 'Leave' }));
  await user.press(screen.getByRole('button', { name: 'Yes' }));
  screen.getByRole('button', { name: 'Leave' });
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull());
});
