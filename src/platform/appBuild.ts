import * as Application from 'expo-application';
import { Platform } from 'react-native';

/** The running build, as the stores and the server number it. */
export const versionName = Application.nativeApplicationVersion ?? '1.0.0';
export const buildNumber = Number.parseInt(Application.nativeBuildVersion ?? '1', 10) || 1;
export const osName: string = Platform.OS;
