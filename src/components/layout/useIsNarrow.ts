import { useWindowDimensions } from 'react-native';

/** A very narrow phone, or a page that its reader has enlarged: less fits beside each other. */
export const useIsNarrow = () => useWindowDimensions().width < 340;
