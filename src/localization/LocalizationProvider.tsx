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

/**
 * The member's language, if the app has to speak it: a company's dictionary comes in it, and who has
 * chosen one wants all in it. Everybody begins with the company's own, which is no choice.
 */
function ownLanguage(state: State): string | undefined {
  const { launch, hasChosenLanguage } = state.auth.data;
  const { language } = launch.member?.profile ?? {};
  const usual = launch.languages?.find((offered) => offered.default === 'on');
  const isChosen = hasChosenLanguage || (usual !== undefined && usual.locale !== language);
  const speaks = companyTexts(state) || (isChosen && stageSelector(state) !== 'signIn');
  return speaks ? language?.slice(0, 2).toLowerCase() : undefined;
}

/** Else the app speaks as the device does. */
export function spokenLanguage(state: State): Language {
  const code = ownLanguage(state);
  return isLanguage(code) ? code : getCurrentLanguage();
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
