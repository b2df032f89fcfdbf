import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ImageLoadOptions } from 'expo-image-manipulator';
import { renderWithStore } from '@/testing/renderWithStore';
import { PictureModal } from './PictureModal';

let mockGivenAt: number;

jest.mock('expo-image-picker', () => ({
  requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
  async launchImageLibraryAsync() {
    mockGivenAt = Date.now();
    return { assets: [{ uri: 'file:///camera.jpg' }] };
  },
}));

/** The resized picture's address contains the size asked for. */
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate: (uri: string, { maxWidth, maxHeight }: ImageLoadOptions) => ({
      release() {},
      renderAsync: async () => ({
        release() {},
        saveAsync: async () => ({ uri: `${uri}?${maxWidth}x${maxHeight}`, base64: 'AAAA' }),
      }),
    }),
  },
}));

test('a photo is resized, and the panel closes only after the photo library has closed', async () => {
  const onPictureEdit = jest.fn();
  const closedAt = jest.fn();
  await renderWithStore(
    <PictureModal
      isVisible
      onPictureEdit={onPictureEdit}
      onClose={() => closedAt(Date.now() - mockGivenAt)}
    />,
  );
  await fireEvent.press(await screen.findByRole('button', { name: 'From my library' }));
  await waitFor(() => expect(closedAt).toHaveBeenCalled());
  expect(closedAt.mock.lastCall?.[0]).toBeGreaterThan(500);
  expect(onPictureEdit).toHaveBeenCalledWith({
    uri: 'file:///camera.jpg?640x640',
    base64: 'AAAA',
  });
});
