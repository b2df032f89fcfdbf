import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ENV } from '@/constants/env';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { openAddress } from '@/utils/openAddress';
import { AuthInput } from './frame/AuthInput';
import { AuthTemplate } from './frame/AuthTemplate';
import { useOpenAccount } from './useOpenAccount';
import { useSlowWarning } from './useSlowWarning';

const { CODE, CONNECTION, LOADINGSSO, ONBOARDING } = ROUTES.AUTH;
const screen = { screen: CODE };

/** Leads back to the onboarding, or to the account from which another one is being added. */
function useGoBack(): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const isAdding = useAppSelector(({ auth }) => auth.data.accountChange !== null);
  const steps = useNavigation().getState()?.routes ?? [];
  if (isAdding) return () => dispatch(actions.auth.endAccountChange());
  return steps.some(({ name }) => name === ONBOARDING) ? () => back() : undefined;
}

/** The sign-in step that asks for the company's code. */
export default function Code() {
  const { t } = useTexts();
  const navigation = useNavigation();
  const { errorMessage } = useParams(CODE);
  const [code, setCode] = useState('');
  const [fault, setFault] = useState<TextKey | null>(null);
  const goBack = useGoBack();
  usePreloadScreens(() => import('./Connection'));
  const lookup = useRequest(actions.auth.getStore, {
    answered(company) {
      setCode('');
      setFault(null);
      go(company.code_store?.login === 'oauth' ? LOADINGSSO : CONNECTION);
    },
    ...faultHandlers(setFault, 'auth_code_feedback'),
  });
  useSlowWarning(lookup.isWaiting && !fault, setFault);

  const shown = fault ?? errorMessage;

  function clearFault() {
    setFault(null);
    if (errorMessage) navigation.setParams({ errorMessage: undefined } as never);
  }

  function change(text: string) {
    // The pending answer is about the old code: drop it.
    if (text.trim() !== code.trim()) lookup.drop();
    setCode(text);
    clearFault();
  }

  function submit() {
    if (fault) lookup.drop();
    clearFault();
    lookup.send({ code_store: code.trim() });
    fanalytics.logEvent('code_entreprise_validate_event', screen);
  }

  async function ask() {
    const subject = encodeURIComponent(t('auth_code_subject'));
    const body = encodeURIComponent(t('auth_code_body'));
    await openAddress(`mailto:${ENV.CONTACT}?subject=${subject}&body=${body}`);
    fanalytics.logEvent('code_entreprise_mail_event', screen);
  }

  return (
    <AuthTemplate
      titleConfig={{ label: t('auth_code_title') }}
      descriptionConfig={useOpenAccount()}
      loading={lookup.isWaiting && !fault}
      goBack={goBack}
      form={
        <AuthInput
          kind="code"
          aria-label={t('auth_code_title')}
          placeholder={t('auth_code_placeholder')}
          value={code}
          onChangeText={change}
          isValid={shown ? false : null}
          feedback={shown ? t(shown) : undefined}
          onReset={() => change('')}
        />
      }
      buttonConfig={{ label: t('auth_code_button'), action: submit, disabled: !code.trim() }}
      linkConfig={{
        description: t('auth_code_missing'),
        label: t('auth_code_ask'),
        action: ask,
      }}
    />
  );
}
