import { type ReactNode, useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { RawDictionary } from '@/records/language';
import { list } from '@/records/values';
import type { AuthState } from '@/state/auth/auth';
import { stageSelector } from '@/state/auth/stage';
import { type BuiltInTexts, loadBuiltInTexts } from './builtInTexts';
import { getCurrentLanguage } from './currentLanguage';
import { codeOf, isLanguage, type Language } from './languages';
import { LocalizationContext, localize } from './useTexts';

type State = { auth: AuthState };

/** The company's texts. Null if it has none, and during sign-in, which uses ours. */
function companyTexts(state: State): RawDictionary | null {
  const texts = state.auth.data.launch.language_settings;
  if (!texts || stageSelector(state) === 'signIn') return null;
  return Object.keys(texts).length > 0 ? texts : null;
}

/**
 * The member's language, if the company's texts come in it or the member has chosen it. The
 * company's default language doesn't count as a choice: everybody starts with it.
 */
function ownLanguage(state: State): string | undefined {
  const { launch, hasChosenLanguage } = state.auth.data;
  const language = codeOf(launch.member?.profile?.language);
  const usual = list(launch.languages).find((offered) => offered.default === 'on');
  const isChosen = hasChosenLanguage || (usual !== undefined && codeOf(usual.locale) !== language);
  const speaks = companyTexts(state) || (isChosen && stageSelector(state) !== 'signIn');
  return speaks ? language : undefined;
}

/** The language of all texts: `ownLanguage`, or the device's if there is none. */
export function spokenLanguage(state: State): Language {
  const code = ownLanguage(state);
  return isLanguage(code) ? code : getCurrentLanguage();
}

interface LocalizationProviderProps {
  /** The texts loaded at the start. */
  texts: BuiltInTexts;
  children: ReactNode;
}

/** Provides all texts in one language: the company's, and ours where it has none. */
export function LocalizationProvider({ texts, children }: LocalizationProviderProps) {
  const company = useSelector(companyTexts, shallowEqual);
  const language = useSelector(spokenLanguage);
  const [own, setOwn] = useState(texts);

  useEffect(() => {
    if (own.language === language) return;
    let isWanted = true;
    loadBuiltInTexts(language)
      // Offline, keep the texts already loaded.
      .catch(() => ({ ...own, language }))
      .then((loaded) => isWanted && setOwn(loaded));
    return () => {
      isWanted = false;
    };
  }, [own, language]);

  useEffect(() => {
    // Browsers need the page's language for spelling, hyphenation, capitals and screen readers.
    if (typeof document !== 'undefined') document.documentElement.lang = own.language;
  }, [own.language]);

  return (
    <LocalizationContext value={localize(own, own.language === language ? company : null)}>
      {children}
    </LocalizationContext>
  );
}
