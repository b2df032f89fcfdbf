import { useEffect, useState } from 'react';
import { RowText } from '@/components/common/RowText';
import type { Language } from '@/localization/languages';
import { en, type UnshownTexts } from '@/localization/texts/unshown/en';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

type Module = { default: UnshownTexts };

const translations: Partial<Record<Language, () => Promise<Module>>> = {
  el: () => import('@/localization/texts/unshown/el'),
  es: () => import('@/localization/texts/unshown/es'),
  fr: () => import('@/localization/texts/unshown/fr'),
  it: () => import('@/localization/texts/unshown/it'),
  nl: () => import('@/localization/texts/unshown/nl'),
  ru: () => import('@/localization/texts/unshown/ru'),
};

/** Texts that companies can replace in their dictionaries, though no screen shows them. */
export function VocabularyPage({ language }: Samples) {
  const [texts, setTexts] = useState<UnshownTexts>(en);
  useEffect(() => {
    translations[language]?.().then((own) => setTexts(own.default));
  }, [language]);
  return (
    <Specimen name="Texts that no screen shows">
      <RowText data={Object.entries(texts).map(([name, content]) => ({ name, content }))} />
    </Specimen>
  );
}
