import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { cache } from '../scripts/run.ts';

const WIDTH = 640;
const HEIGHT = 480;
/** Width of the thinnest bar in pixels. */
const BAR = 3;

type Code = { text: string; format: 'EAN13' | 'EAN8' | 'QRCode' };

/** Writes a video for the fake camera: the codes, one below the other. Returns its path. */
export async function barcodeVideo(codes: Code[]): Promise<string> {
  const wasm = fileURLToPath(import.meta.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(await readFile(wasm)).buffer } });
  const picture = Buffer.alloc(WIDTH * HEIGHT, 255);
  const room = HEIGHT / codes.length;
  for (const [place, { text, format }] of codes.entries()) {
    const { symbol } = await writeBarcode(text, { format });
    const left = (WIDTH - symbol.width * BAR) / 2;
    const top = place * room + (room - symbol.height * BAR) / 2;
    for (const [index, shade] of symbol.data.entries()) {
      const x = Math.floor(left) + (index % symbol.width) * BAR;
      const y = Math.floor(top) + Math.floor(index / symbol.width) * BAR;
      for (let line = 0; line < BAR; line++) {
        const start = (y + line) * WIDTH + x;
        picture.fill(shade, start, start + BAR);
      }
    }
  }
  const file = join(cache, 'camera', `${codes.map(({ text }) => text).join('-')}.y4m`);
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  const colours = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, Buffer.concat([Buffer.from(head), picture, colours]));
  return file;
}
