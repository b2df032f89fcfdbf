import { useWindowDimensions } from 'react-native';

/** Whether the screen is very narrow: a small phone, or an enlarged page in a browser. */
export const useIsNarrow = () => useWindowDimensions().width < 340;
