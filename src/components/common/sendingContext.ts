import { createContext } from 'react';

/**
 * True while a form is being sent: its fields and buttons turn pale and can't be changed until the
 * answer is in.
 */
export const SendingContext = createContext(false);
