import type { Dictionary } from './texts/types';

type Module = { default: Dictionary };

/** Each language is a chunk of its own: a member downloads the one in use. */
export const dictionaries = {
  en: (): Promise<Module> => import('./texts/en'),
  fr: (): Promise<Module> => import('./texts/fr'),
  nl: (): Promise<Module> => import('./texts/nl'),
  el: (): Promise<Module> => import('./texts/el'),
  es: (): Promise<Module> => import('./texts/es'),
  it: (): Promise<Module> => import('./texts/it'),
  ru: (): Promise<Module> => import('./texts/ru'),
  de: (): Promise<Module> => import('./texts/de'),
  zh: (): Promise<Module> => import('./texts/zh'),
  ja: (): Promise<Module> => import('./texts/ja'),
};

export type Language = keyof typeof dictionaries;

export function isLanguage(code: string | null | undefined): code is Language {
  return typeof code === 'string' && Object.hasOwn(dictionaries, code);
}

/** The language of a locale such as "fr-FR" or "FR". Companies may write English as "us". */
export const codeOf = (locale: string | null | undefined) =>
  locale?.slice(0, 2).toLowerCase().replace('us', 'en');
