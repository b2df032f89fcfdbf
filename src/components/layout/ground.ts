import { createContext, useContext } from 'react';
import { colors } from '@/theme/theme';

/** The colour of the page, which its frame gives. Companies choose many of them. */
export const Ground = createContext<string>(colors.white);

/** For what writes on the page itself: `color: legible(colors.profil, useGround())`. */
export const useGround = () => useContext(Ground);
