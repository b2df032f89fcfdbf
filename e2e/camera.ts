import { barcodeVideo } from './barcodeVideo.ts';
import { launchOptions } from './launch.ts';

/** Options for a browser whose camera always shows these codes. */
export async function cameraOn(codes: Parameters<typeof barcodeVideo>[0]) {
  const film = await barcodeVideo(codes);
  return launchOptions(
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  );
}
