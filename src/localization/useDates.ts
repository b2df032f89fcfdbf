import type { Locale } from 'date-fns';
import { useEffect, useState } from 'react';
import type { Language } from './languages';
import { useTexts } from './useTexts';

const locales: Record<Language, () => Promise<Locale>> = {
  en: () => import('date-fns/locale/en-GB').then((module) => module.enGB),
  fr: () => import('date-fns/locale/fr').then((module) => module.fr),
  nl: () => import('date-fns/locale/nl').then((module) => module.nl),
  el: () => import('date-fns/locale/el').then((module) => module.el),
  es: () => import('date-fns/locale/es').then((module) => module.es),
  it: () => import('date-fns/locale/it').then((module) => module.it),
  ru: () => import('date-fns/locale/ru').then((module) => module.ru),
  de: () => import('date-fns/locale/de').then((module) => module.de),
  zh: () => import('date-fns/locale/zh-CN').then((module) => module.zhCN),
  ja: () => import('date-fns/locale/ja').then((module) => module.ja),
};

/**
 * `ordinal` and `month`: "17th" and "December", for texts that show them apart. `date`:
 * "17 Dec 2026". `longDate`: "17 December 2026". `shortMonth`: "Dec". `moment`: "17/12/2026 10:30".
 * `ago`: "3 hours ago".
 */
type Kind = keyof typeof patterns | 'ago';

const patterns = {
  ordinal: 'do',
  month: 'MMMM',
  shortMonth: 'LLL',
  date: 'PP',
  longDate: 'PPP',
  moment: 'P p',
};

type WriteDate = (date: string | null | undefined, kind: Kind) => string | null;

type Writer = { language: Language; write: WriteDate };

/**
 * Last day of a month that is written as an ordinal: French has "1er", but then "2". The library
 * would write ordinals for all days.
 */
const lastCounted: Record<Language, number> = {
  ...{ en: 31, de: 31, zh: 31, ja: 31 },
  ...{ fr: 1, el: 1 },
  ...{ es: 0, it: 0, nl: 0, ru: 0 },
};

function patternOf(kind: keyof typeof patterns, language: Language, day: Date): string {
  if (kind === 'ordinal' && day.getDate() > lastCounted[language]) return 'd';
  // Next to a day, Chinese writes the month as a number too.
  if (kind === 'month' && language === 'zh') return 'MMM';
  // Short dates in Chinese and Greek have two-digit years: "27-05-03" could be the 27th of May.
  if (kind === 'moment' && (language === 'zh' || language === 'el')) return 'PP HH:mm';
  return patterns[kind];
}

/** Loads after the first screen, and without the library's index, which would load all of it. */
async function loadWriter(language: Language): Promise<Writer> {
  const [{ format }, { formatDistanceStrict }, { parseISO }, locale] = await Promise.all([
    import('date-fns/format'),
    import('date-fns/formatDistanceStrict'),
    import('date-fns/parseISO'),
    locales[language](),
  ]);
  const write: WriteDate = (date, kind) => {
    const day = parseISO(String(date ?? ''));
    if (Number.isNaN(day.getTime())) return null;
    if (kind !== 'ago') return format(day, patternOf(kind, language, day), { locale });
    // A date in the future (time zone, slow clock) counts as now.
    const now = Math.max(Date.now(), day.getTime());
    return formatDistanceStrict(day, now, { addSuffix: true, locale });
  };
  return { language, write };
}

let loaded: Writer | undefined;

/**
 * Formats the server's dates in the language of the texts: `dateText(end_date, 'date')`. Null if
 * the date is missing or unreadable, and until the language has loaded.
 */
export function useDates(): WriteDate {
  const { language } = useTexts();
  const [writer, setWriter] = useState(loaded);
  const isLoaded = writer?.language === language;

  useEffect(() => {
    if (isLoaded) return;
    loadWriter(language).then(
      (latest) => {
        loaded = latest;
        setWriter(latest);
      },
      // Offline: the next screen with a date tries again.
      () => undefined,
    );
  }, [language, isLoaded]);

  return isLoaded ? writer.write : () => null;
}
