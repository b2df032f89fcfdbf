import { createContext, useContext } from 'react';
import type { RawDictionary } from '@/records/language';
import type { BuiltInTexts } from './builtInTexts';
import type { Language } from './languages';
import type { TextKey } from './texts/types';
import { translate, type Values } from './translate';

/** The type of `t`, which gives a text with its values filled in. */
export type T = (key: TextKey, values?: Values) => string;

export interface Localization {
  /** The language of texts and dates. */
  language: Language;
  t: T;
}

/** The company's texts, and ours for those that it lacks. */
export function localize(
  { language, texts }: BuiltInTexts,
  company: RawDictionary | null = null,
): Localization {
  // Null stands for a text that the company has not written.
  const sourceOf = (key: string) => (company && (company[key] ?? null) !== null ? company : texts);
  return { language, t: (key, values) => translate(sourceOf(key), language, key, values) };
}

export const LocalizationContext = createContext<Localization | null>(null);

/**
 * The current texts. The company's arrive, and change, while the app runs: read texts while
 * rendering, never before.
 */
export function useTexts(): Localization {
  const localization = useContext(LocalizationContext);
  if (!localization) throw new Error('Texts need a LocalizationProvider');
  return localization;
}
