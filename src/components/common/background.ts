import { createContext, useContext } from 'react';
import { colors } from '@/theme/theme';

/**
 * The colour that things lie on: that of the page, which its frame gives, or of the panel or sheet
 * over it. Companies choose many of them.
 */
export const BackgroundContext = createContext<string>(colors.white);

/** For what writes on it: `color: legible(colors.profil, useBackground(), 4.5)`. */
export const useBackground = () => useContext(BackgroundContext);
