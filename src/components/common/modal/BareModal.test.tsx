import { act, screen, waitFor } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import { renderScreen } from '@/testing/renderScreen';
import { Modal } from '../Modal';
import { Text } from '../Text';

const Filters = () => (
  <Modal isVisible onClose={() => {}} label="Filters">
    <Text>All brands</Text>
  </Modal>
);

test('a modal shows only over its own page', async () => {
  await renderScreen(ROUTES.APP.LEARNING.SEARCH, Filters);
  await screen.findByText('All brands');
  await act(async () => go(ROUTES.APP.PROFILE.RULES));
  // Phones would also show the modal of a covered page.
  const drawn = () => screen.queryByText('All brands', { includeHiddenElements: true });
  await waitFor(() => expect(drawn()).toBeNull());
  await act(async () => back());
  await screen.findByText('All brands');
});
