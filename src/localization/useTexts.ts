import { useSelector } from 'react-redux';
import type { AuthState } from '@/state/auth/auth';
import { stageSelector } from '@/state/auth/stage';
import { builtInTexts } from './builtInTexts';
import { isOwnText } from './ownTexts';
import type { TextKey } from './texts/types';
import { translate, type Values } from './translate';

/** The company's own dictionary; the sign-in steps speak the device's language. */
function companyTexts(state: { auth: AuthState }): Record<string, string> | null {
  const texts = state.auth.data.launch.language_settings;
  if (!texts || stageSelector(state) === 'signIn') return null;
  return Object.keys(texts).length > 0 ? texts : null;
}

/** `t` gives a text; keys made of parts ("ranking_" and a place) are looked up as they are. */
export type T = (key: TextKey | (string & {}), values?: Values) => string;

/**
 * The texts of the screen. A company's dictionary takes the place of the built-in one as a whole,
 * while the app runs: read texts while rendering, never before.
 */
export function useTexts(): { t: T } {
  const company = useSelector(companyTexts);
  const { language, texts } = builtInTexts();
  const t: T = (key, values) =>
    translate(company && !isOwnText(key) ? company : texts, language, key, values);
  return { t };
}
