import { createContext, useContext } from 'react';
import { colors } from '@/theme/theme';

/**
 * Background colour of the page, panel or sheet around a component. Companies choose many of them.
 */
export const BackgroundContext = createContext<string>(colors.white);

/** For readable text: `color: legible(colors.profil, useBackground(), 4.5)`. */
export const useBackground = () => useContext(BackgroundContext);
