import { screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { QrCode } from './QrCode';

test('a page outlives an address that is too long for a code', async () => {
  await draw(
    <QrCode value={`https://example.com/${'a'.repeat(3000)}`} label="Survey" size={100} />,
  );
  expect(screen.queryByRole('img')).toBeNull();
});
