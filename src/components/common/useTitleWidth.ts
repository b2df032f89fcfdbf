import { useWindowDimensions } from 'react-native';

/** Space on each side of a page's title, for the back and close buttons. */
export const TITLE_MARGIN = 60;

/** How wide a page's title can be. */
export const useTitleWidth = () => useWindowDimensions().width - 2 * TITLE_MARGIN;
