import { useWindowDimensions } from 'react-native';

/** What a title at the top keeps free at its sides: there are the way back and the cross. */
export const TITLE_MARGIN = 60;

/** How wide a page's title can be. */
export const useTitleWidth = () => useWindowDimensions().width - 2 * TITLE_MARGIN;
