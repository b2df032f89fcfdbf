import { ImageManipulator } from 'expo-image-manipulator';
import type { Picture } from './pickPicture';

/** Phones let the member cut the square themselves, out of a photo as large as their camera takes. */
export async function squareJpeg(uri: string, side: number): Promise<Picture> {
  const context = ImageManipulator.manipulate(uri, { maxWidth: side, maxHeight: side });
  const image = await context.renderAsync();
  const { base64, ...small } = await image.saveAsync({ base64: true, compress: 0.8 });
  // Both hold the picture outside of the memory that is tidied by itself.
  image.release();
  context.release();
  if (!base64) throw new Error('The picture has no content');
  return { uri: small.uri, base64 };
}
