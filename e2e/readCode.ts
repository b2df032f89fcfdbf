import { readFile } from 'node:fs/promises';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

/** Texts of the barcodes and QR codes in a picture. */
export async function readCode(picture: Buffer): Promise<string[]> {
  const file = new URL(import.meta.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  await prepareZXingModule({
    overrides: { wasmBinary: new Uint8Array(await readFile(file)).buffer },
    fireImmediately: true,
  });
  const codes = await readBarcodes(new Blob([new Uint8Array(picture)]));
  return codes.map(({ text }) => text);
}
