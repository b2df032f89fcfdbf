import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { QrCode } from './QrCode';

test('a page outlives an address that is too long for a code', async () => {
  await renderWithStore(
    <QrCode value={`https://example.com/${'a'.repeat(3000)}`} label="Survey" size={100} />,
  );
  expect(screen.queryByRole('img')).toBeNull();
});
