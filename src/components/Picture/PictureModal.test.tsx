import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { PictureModal } from './PictureModal';

let mockGivenAt: number;

jest.mock('expo-image-picker', () => ({
  requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
  async launchImageLibraryAsync() {
    mockGivenAt = Date.now();
    return { assets: [{ uri: 'file:///me.jpg', base64: 'AAAA' }] };
  },
}));

test('on an iPhone it closes only once the page that showed the photos is gone', async () => {
  const onPictureEdit = jest.fn();
  const closedAt = jest.fn();
  await draw(
    <PictureModal
      isVisible
      onPictureEdit={onPictureEdit}
      onClose={() => closedAt(Date.now() - mockGivenAt)}
    />,
  );
  await fireEvent.press(await screen.findByRole('button', { name: 'From my library' }));
  await waitFor(() => expect(closedAt).toHaveBeenCalled());
  expect(closedAt.mock.lastCall?.[0]).toBeGreaterThan(500);
  expect(onPictureEdit).toHaveBeenCalledWith({ uri: 'file:///me.jpg', base64: 'AAAA' });
});
