import { Platform } from 'react-native';

/**
 * For views that have only a label, such as drawings: iOS skips them otherwise. Android reads them
 * anyway, but would then stop at them within a card.
 */
export const accessibleOnIos = { accessible: Platform.OS === 'ios' };
