import type { Language } from './languages';
import type { TextKey } from './texts/types';

export type Values = Record<string, string | number | null | undefined>;

/** Whether a count takes the singular. The plural's key ends with "_plural". */
function isSingular(language: Language, count: number): boolean {
  if (language === 'ja' || language === 'zh') return true;
  if (language === 'fr') return Math.abs(count) < 2;
  if (language === 'ru') return count % 10 === 1 && count % 100 !== 11;
  return count === 1;
}

/** A placeholder without a value stays as it is: a caller may fill it later. */
function fill(text: string, values: Values): string {
  // A company's text of digits alone may have come as a number.
  return String(text).replace(/\{\{(\w+)\}\}/g, (placeholder, name) =>
    String(values[name] ?? placeholder),
  );
}

/** The key itself shows when there is no text for it. */
export function translate(
  texts: Readonly<Record<string, string>>,
  language: Language,
  key: TextKey | (string & {}),
  values: Values = {},
): string {
  const { count } = values;
  const plural = typeof count === 'number' && !isSingular(language, count);
  const text = (plural ? texts[`${key}_plural`] : undefined) ?? texts[key] ?? key;
  return fill(text, values);
}
