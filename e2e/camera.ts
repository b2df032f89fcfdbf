import { barcodeVideo } from './barcodeVideo.ts';
import { launchOptions } from './launch.ts';

/** Launches the browser with a camera that looks at these codes all the time. */
export async function cameraOn(codes: Parameters<typeof barcodeVideo>[0]) {
  const film = await barcodeVideo(codes);
  return launchOptions(
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  );
}
