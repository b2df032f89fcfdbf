import { type ComponentRef, createContext, useContext } from 'react';
import type { View } from 'react-native';

export type Part = Pick<ComponentRef<typeof View>, 'measureInWindow'>;

export const RevealContext = createContext((_part: Part | null, _around?: number) => {});

/**
 * Scrolls the page so far that a part of it is seen, for what comes in or grows at its foot:
 * `onLayout={() => reveal(ref.current)}`. `around`: so much is seen of what stands above and below.
 */
export const useReveal = () => useContext(RevealContext);
