import { act } from '@testing-library/react-native';

/** Longer than a double tap: until then, a button that has just changed ignores presses. */
export const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
