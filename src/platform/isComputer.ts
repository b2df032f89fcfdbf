import { Platform } from 'react-native';

/** Where no keyboard comes over the page: a field may have the focus, and keep it, without being asked. */
export const isComputer = Platform.OS === 'web' && matchMedia('(pointer: fine)').matches;
