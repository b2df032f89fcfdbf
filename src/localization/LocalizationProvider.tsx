import { type ReactNode, useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { RawDictionary } from '@/records/language';
import type { AuthState } from '@/state/auth/auth';
import { stageSelector } from '@/state/auth/stage';
import { type BuiltInTexts, loadBuiltInTexts } from './builtInTexts';
import { getCurrentLanguage } from './currentLanguage';
import { isLanguage, type Language } from './languages';
import { LocalizationContext, localize } from './useTexts';

type State = { auth: AuthState };

/** The company's own dictionary; the sign-in steps speak the device's language. */
function companyTexts(state: State): RawDictionary | null {
  const texts = state.auth.data.launch.language_settings;
  if (!texts || stageSelector(state) === 'signIn') return null;
  return Object.keys(texts).length > 0 ? texts : null;
}

/** A company's dictionary comes in the member's language, whatever the device speaks. */
export function spokenLanguage(state: State): Language {
  const code = state.auth.data.launch.member?.profile?.language?.slice(0, 2).toLowerCase();
  return companyTexts(state) && isLanguage(code) ? code : getCurrentLanguage();
}

interface LocalizationProviderProps {
  /** What the app begins to speak with. */
  texts: BuiltInTexts;
  children: ReactNode;
}

/** Gives the screens their texts, all in one language: the company's, and ours beside them. */
export function LocalizationProvider({ texts, children }: LocalizationProviderProps) {
  const company = useSelector(companyTexts, shallowEqual);
  const language = useSelector(spokenLanguage);
  const [own, setOwn] = useState(texts);

  useEffect(() => {
    if (own.language === language) return;
    let isWanted = true;
    loadBuiltInTexts(language)
      // Without a connection those at hand have to do.
      .catch(() => ({ ...own, language }))
      .then((loaded) => isWanted && setOwn(loaded));
    return () => {
      isWanted = false;
    };
  }, [own, language]);

  useEffect(() => {
    // Browsers spell, hyphenate, capitalise and read out by it.
    if (typeof document !== 'undefined') document.documentElement.lang = own.language;
  }, [own.language]);

  return (
    <LocalizationContext value={localize(own, own.language === language ? company : null)}>
      {children}
    </LocalizationContext>
  );
}
