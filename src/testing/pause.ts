import { act } from '@testing-library/react-native';

/** Longer than a double tap: a button that changed under the finger takes no press before. */
export const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
