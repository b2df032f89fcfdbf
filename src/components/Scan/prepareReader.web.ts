import type { prepareReader as native } from './prepareReader';

/** Fetches what reads barcodes before the camera is open: on bad Wi-Fi that takes a while. */
export const prepareReader: typeof native = async () => {
  const { loadBarcodeReader } = await import('./loadBarcodeReader');
  await loadBarcodeReader(false);
};
