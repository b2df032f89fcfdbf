import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { QrCode } from './QrCode';

test('an address too long for a QR code does not break the page', async () => {
  await renderWithStore(
    <QrCode value={`https://example.com/${'a'.repeat(3000)}`} label="Survey" size={100} />,
  );
  expect(screen.queryByRole('img')).toBeNull();
});
