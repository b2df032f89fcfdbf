import { dictionaries, type Language } from './languages';
import type { Dictionary } from './texts/types';

export interface BuiltInTexts {
  language: Language;
  texts: Dictionary;
}

export async function loadBuiltInTexts(language: Language): Promise<BuiltInTexts> {
  const { default: texts } = await dictionaries[language]();
  return { language, texts };
}
