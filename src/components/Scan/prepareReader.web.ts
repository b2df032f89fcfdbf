import type { prepareReader as native } from './prepareReader';

/** Loads the barcode reader before the camera opens: on bad Wi-Fi that takes a while. */
export const prepareReader: typeof native = async () => {
  const { loadBarcodeReader } = await import('./loadBarcodeReader');
  await loadBarcodeReader(false);
};
