import { waitFor } from '@testing-library/react-native';
import type { BarcodeScanningResult } from 'expo-camera';
import { renderWithStore } from '@/testing/renderWithStore';
import { BarcodeCamera } from './BarcodeCamera';

let mockSee: ((seen: Partial<BarcodeScanningResult>) => void) | undefined;

jest.mock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: async () => ({ granted: true }) },
  CameraView: (props: { onBarcodeScanned: typeof mockSee }) => {
    mockSee = props.onBarcodeScanned;
    return null;
  },
}));

test('a product has the same number on Android and iPhones', async () => {
  const onRead = jest.fn();
  await renderWithStore(<BarcodeCamera anyKind={false} onRead={onRead} onProblem={() => {}} />);
  await waitFor(() => expect(mockSee).toBeDefined());
  // An EAN-13 as Android sees it, then as an iPhone does; an EAN-13 without a leading zero; an
  // EAN-8.
  mockSee?.({ type: 'upc_a', data: '095969801683' });
  mockSee?.({ type: 'ean13', data: '095969801683' });
  mockSee?.({ type: 'ean13', data: '4006381333931' });
  mockSee?.({ type: 'ean8', data: '96385074' });
  expect(onRead.mock.calls.flat()).toEqual([
    '0095969801683',
    '0095969801683',
    '4006381333931',
    '96385074',
  ]);
});
