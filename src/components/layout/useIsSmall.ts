import { useWindowDimensions } from 'react-native';

/** A small phone: sizes give way there, so that the first content and the way on are in sight. */
export const useIsSmall = () => useWindowDimensions().height < 700;
