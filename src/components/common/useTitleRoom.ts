import { useWindowDimensions } from 'react-native';

/** At each side of it a page may have a round button. */
const BESIDE = 60;

/** How wide a page's title can be. */
export const useTitleRoom = () => useWindowDimensions().width - 2 * BESIDE;
