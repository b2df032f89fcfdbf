import {
  prepareZXingModule,
  purgeZXingModule,
  type ReadResult,
  readBarcodes,
} from 'zxing-wasm/reader';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

/** The part of the picture that can be seen: the video is cut to fill its box. */
function visiblePart(video: HTMLVideoElement, canvas: HTMLCanvasElement): ImageData | null {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const [width, height] = [Math.floor(clientWidth / scale), Math.floor(clientHeight / scale)];
  // The video and its box may still lack a size.
  if (!width || !height) return null;
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true });
  context?.drawImage(video, (width - videoWidth) / 2, (height - videoHeight) / 2);
  return context?.getImageData(0, 0, width, height) ?? null;
}

/**
 * Returns a function that reads the codes in a browser's video, first the one in the middle: members
 * aim at it. Heavy: only `import()` this file.
 */
export async function loadBarcodeReader(anyKind: boolean) {
  // By default, the library loads this file from another server.
  const overrides = { locateFile: () => wasm };
  try {
    await prepareZXingModule({ overrides, fireImmediately: true });
  } catch (error) {
    // The library remembers the failure: without this, every retry fails too.
    purgeZXingModule();
    throw error;
  }
  const canvas = document.createElement('canvas');
  return async (video: HTMLVideoElement): Promise<string[]> => {
    const picture = visiblePart(video, canvas);
    if (!picture) return [];
    const codes = await readBarcodes(picture, { formats: anyKind ? [] : ['EAN13', 'EAN8'] });
    const offCentre = ({ position: { topLeft, bottomRight } }: ReadResult) =>
      Math.hypot(
        topLeft.x + bottomRight.x - picture.width,
        topLeft.y + bottomRight.y - picture.height,
      );
    return codes.sort((one, other) => offCentre(one) - offCentre(other)).map(({ text }) => text);
  };
}
