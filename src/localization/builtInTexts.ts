import { dictionaries, type Language } from './languages';
import type { Dictionary } from './texts/types';

/** The dictionary in use. It is there before anything is drawn. */
let loaded: { language: Language; texts: Dictionary } | undefined;

export async function loadBuiltInTexts(language: Language): Promise<void> {
  const { default: texts } = await dictionaries[language]();
  loaded = { language, texts };
  // Browsers spell, hyphenate, capitalise and read out by it.
  if (typeof document !== 'undefined') document.documentElement.lang = language;
}

export function builtInTexts() {
  if (!loaded) throw new Error('Load the texts before drawing');
  return loaded;
}
