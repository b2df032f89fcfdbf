import { useWindowDimensions } from 'react-native';

/** Whether the phone is small: smaller sizes keep the first content and the button visible. */
export const useIsSmall = () => useWindowDimensions().height < 700;
