import { Platform } from 'react-native';

/**
 * For a view that says something by its label alone, as a drawing does. iPhones read out no other;
 * Android reads it anyway, and with this would stop at it within a card.
 */
export const accessibleOnIos = { accessible: Platform.OS === 'ios' };
