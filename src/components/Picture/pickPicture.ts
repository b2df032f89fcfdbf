import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { squareJpeg } from './squareJpeg';

/** A square picture of a member. */
export interface Picture {
  /** Its address on the device, to show it. */
  uri: string;
  /** Its content as JPEG, to send it. */
  base64: string;
}

const sources = {
  library: { ask: requestMediaLibraryPermissionsAsync, open: launchImageLibraryAsync },
  camera: { ask: requestCameraPermissionsAsync, open: launchCameraAsync },
};

export type PictureSource = keyof typeof sources;

/** No screen shows a member larger. */
const SIDE = 640;

/**
 * iOS gives the picture while its own page is still on the way out. A modal under it that closed
 * then would stay for good, unseen, and take all touches (React Native issue 54856).
 */
const CLOSING_MS = Platform.OS === 'ios' ? 600 : 0;

/** Null when the member thought better of it, "refused" when the app may not look there. */
export async function pickPicture(source: PictureSource): Promise<Picture | 'refused' | null> {
  const { ask, open } = sources[source];
  const { granted } = await ask();
  if (!granted) return 'refused';
  const { assets } = await open({
    // A video has neither a face to show nor content to send.
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
  });
  await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
  return assets?.[0] ? squareJpeg(assets[0].uri, SIDE) : null;
}
