import { Platform } from 'react-native';

/** A browser with a mouse: focus opens no on-screen keyboard. */
export const isComputer = Platform.OS === 'web' && matchMedia('(pointer: fine)').matches;
