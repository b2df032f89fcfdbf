import de from '../../src/localization/texts/de.ts';
import en from '../../src/localization/texts/en.ts';
import es from '../../src/localization/texts/es.ts';
import fr from '../../src/localization/texts/fr.ts';
import type { RawDictionary } from '../../src/records/language.ts';
import { words } from '../world/companies/fougere/words.ts';
import type { Company } from '../world/types.ts';

const texts = { en, fr, es, de };

type Language = keyof typeof texts;
const isOffered = (language: string): language is Language => Object.hasOwn(texts, language);

/** The texts that companies have replaced, by company code. */
const own: Record<string, Record<Language, RawDictionary>> = { FOUGERE: words };

/** Texts that the app added after the companies wrote their dictionaries. */
const YOUNG = /^common_/;

/** A company's dictionary. If it is empty, the app uses its own texts. */
export function dictionary({ store }: Company, wanted: string): RawDictionary {
  const company = own[store.code_store];
  if (!company) return {};
  const language = isOffered(wanted) ? wanted : 'en';
  const usual = Object.entries(texts[language]).filter(([key]) => !YOUNG.test(key));
  return { ...Object.fromEntries(usual), ...company[language] };
}
