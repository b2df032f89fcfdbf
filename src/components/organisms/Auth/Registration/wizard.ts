import { usePreventRemove } from '@react-navigation/native';
import { createContext, useContext, useEffect, useReducer, useState } from 'react';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { pickablePoss } from '@/records/pos';
import type { RegistrationParams } from '@/screens/Auth/params';
import { fanalytics } from '@/services/analytics';
import { currentMemberSelector, selectLaunch, storeSelector } from '@/state/auth/selectors';
import { citiesOf } from '@/state/auth/signIn';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { changeForm, emptyForm, type RegistrationForm } from './form';
import { roadOf, type Step } from './road';
import { useLookUp } from './useLookUp';

/** The names under which analytics know the steps. */
export const views: Record<Step, string> = {
  language: 'step_language_job',
  society: 'step_society',
  other_society: 'step_other_society',
  city: 'step_city',
  workplace: 'step_shop',
  identity: 'step_identity',
  credentials: 'step_password',
  avatar: 'step_avatar',
  pseudo: 'step_pseudo',
  sponsor: 'step_sponsor',
};

/** Tells analytics that a step's button was pressed. */
export function report(step: Step, details: Record<string, string> = {}) {
  // Both steps about companies share one event.
  const view = step === 'other_society' ? views.society : views[step];
  fanalytics.logEvent(`${view}_event`, { screen: views[step], ...details });
}

/** The way through the steps. Also the phone's and the browser's Back go one step back. */
function useRoad(road: readonly Step[]) {
  const [at, setAt] = useState(0);
  const step = road[at] as Step;
  const previous = () => setAt(at - 1);
  usePreventRemove(at > 0, previous);

  useEffect(() => {
    fanalytics.logScreenView({ screen_name: views[step], screen_class: views[step] });
  }, [step]);

  return {
    step,
    nextStep: road[at + 1],
    progress: (at + 1) / road.length,
    next: () => setAt(at + 1),
    goBack: at > 0 ? previous : () => back(),
  };
}

/** Everything that the steps share. */
export function useNewWizard(params: RegistrationParams) {
  const { isRegister, newRegister, is_sso, auth_socity_switch, credentials } = params;
  const { t } = useTexts();
  const company = useAppSelector(storeSelector);
  const launch = useAppSelector(selectLaunch);
  const known = useAppSelector(currentMemberSelector);
  // Who it is about is settled when the steps open: a refused registration forgets the member.
  const [member] = useState(isRegister && (newRegister || !known) ? null : known);
  const [road] = useState(() =>
    roadOf({
      isNew: !member,
      isSSO: Boolean(is_sso),
      choosesCompany: Boolean(auth_socity_switch),
      hasSponsors: Boolean(launch.settings?.toolbox.available.sponsor),
    }),
  );
  const [form, change] = useReducer(changeForm, null, () =>
    emptyForm(member, credentials, launch.lang),
  );
  const cities = useLookUp(actions.auth.getCitiesList, citiesOf);
  const shops = useLookUp(actions.auth.getPosList, (answer) => pickablePoss(answer?.response));
  const code_store = company?.code ?? '';
  const searched = { code_store, limit: 100, code_language: form.language ?? undefined };

  return {
    ...useRoad(road),
    params,
    company,
    code_store,
    languages: launch.language ?? [],
    cities,
    /** The shops of the city, or the companies that were searched. */
    shops,
    loadShops() {
      const { city, zipcode } = form.city ?? {};
      void shops.load({ ...searched, city, zipcode });
    },
    searchCompanies: (name: string) => shops.search(name, (pos) => [{ ...searched, pos }]),
    /** The company's word for a shop. */
    shopWord: company?.language_settings?.store.sng || t('auth_step_workplace'),
    member,
    form,
    change: change as (changes: Partial<RegistrationForm>) => void,
  };
}

export type Wizard = ReturnType<typeof useNewWizard>;

export const WizardContext = createContext<Wizard | null>(null);

export function useWizard(): Wizard {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error('A step stands in the registration');
  return wizard;
}
