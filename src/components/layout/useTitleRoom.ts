import { useWindowDimensions } from 'react-native';
import { BESIDE_BUTTONS, WIDEST } from './measures';

/** The `room` of a page's title, between the way back and the cross. */
export const useTitleRoom = () =>
  Math.min(useWindowDimensions().width, WIDEST) - 2 * BESIDE_BUTTONS;
