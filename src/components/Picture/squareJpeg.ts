import { ImageManipulator } from 'expo-image-manipulator';
import type { Picture } from './pickPicture';

/** Shrinks the picture. On phones the member has already cropped it to a square. */
export async function squareJpeg(uri: string, side: number): Promise<Picture> {
  const context = ImageManipulator.manipulate(uri, { maxWidth: side, maxHeight: side });
  const image = await context.renderAsync();
  const { base64, ...small } = await image.saveAsync({ base64: true, compress: 0.8 });
  // Garbage collection doesn't free the native memory of these two.
  image.release();
  context.release();
  if (!base64) throw new Error('The picture has no content');
  return { uri: small.uri, base64 };
}
