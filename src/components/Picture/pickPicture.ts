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
  /** Address of the picture on the device, to show it. */
  uri: string;
  /** Content of the picture as JPEG, to send it. */
  base64: string;
}

const sources = {
  library: { ask: requestMediaLibraryPermissionsAsync, open: launchImageLibraryAsync },
  camera: { ask: requestCameraPermissionsAsync, open: launchCameraAsync },
};

export type PictureSource = keyof typeof sources;

/** Width and height of the picture in pixels; no screen shows a member's picture larger. */
const SIDE = 640;

/**
 * iOS returns the picture before its photo page has closed. A modal that closes under it stays
 * invisible and blocks all touches (React Native issue 54856): wait.
 */
const CLOSING_MS = Platform.OS === 'ios' ? 600 : 0;

/** Null if the member cancels, "refused" without permission. */
export async function pickPicture(source: PictureSource): Promise<Picture | 'refused' | null> {
  const { ask, open } = sources[source];
  const { granted } = await ask();
  if (!granted) return 'refused';
  const { assets } = await open({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
  });
  await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
  return assets?.[0] ? squareJpeg(assets[0].uri, SIDE) : null;
}
