import { useWindowDimensions } from 'react-native';

/** What a title at the top keeps free at its sides: there are the way back and the cross. */
export const BESIDE_BUTTONS = 60;

/** How wide a page's title can be. */
export const useTitleRoom = () => useWindowDimensions().width - 2 * BESIDE_BUTTONS;
