import type { ImagePickerAsset } from 'expo-image-picker';

/** Phones let the member cut the square themselves. */
export async function squareJpeg({ uri, base64 }: ImagePickerAsset) {
  if (!base64) throw new Error('The picture has no content');
  return { uri, base64 };
}
