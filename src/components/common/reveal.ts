import { type ComponentRef, createContext, useContext } from 'react';
import type { View } from 'react-native';

export type Part = Pick<ComponentRef<typeof View>, 'measureInWindow'>;

export const RevealContext = createContext((_part: Part | null, _around?: number) => {});

/**
 * Scrolls the page until a part is visible, for content that appears or grows at the bottom:
 * `onLayout={() => reveal(ref.current)}`. `around`: space to show above and below the part.
 */
export const useReveal = () => useContext(RevealContext);
