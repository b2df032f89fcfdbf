import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back, go, replace } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { textOf } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { CredentialFields, type Credentials } from './CredentialFields';
import { AuthLink } from './frame/AuthLink';
import { AuthTemplate } from './frame/AuthTemplate';
import { useCancelSignIn } from './useCancelSignIn';
import { useOpenAccount } from './useOpenAccount';
import { useSlowWarning } from './useSlowWarning';

const { CODE, CONNECTION, PASSWORD, REGISTRATION } = ROUTES.AUTH;
const REFUSED = 'auth_connection_feedback';
const log = (event: string) => fanalytics.logEvent(event, { screen: CONNECTION });

/** Leads back to the account that this step was opened from, else to the company's code. */
function useGoBack(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { accountChange, returning } = useAppSelector(({ auth }) => auth.data);

  return () => {
    if (accountChange?.kind === 'renewing') dispatch(actions.auth.endAccountChange());
    else if (returning?.after === 'choice') dispatch(actions.auth.endSignIn());
    else if (navigation.canGoBack()) back();
    else replace(CODE);
  };
}

/** The member's input, and why the log-in failed. */
function useCredentials() {
  const returning = useAppSelector(({ auth }) => auth.data.returning);
  const { email: given } = useParams(CONNECTION);
  const [credentials, setCredentials] = useState<Credentials>({
    email: textOf(returning?.login),
    password: '',
  });
  const [fault, setFault] = useState<TextKey | null>(
    returning?.after === 'refusal' ? REFUSED : null,
  );
  // Take over the address that was entered in the lost-password step.
  const [taken, setTaken] = useState<string>();
  if (given && given !== taken) {
    setTaken(given);
    setCredentials({ ...credentials, email: given });
  }

  function change(typed: Credentials) {
    setCredentials(typed);
    setFault(null);
  }

  return { credentials, fault, setFault, change };
}

/** The member signs in with an e-mail address, or a registration number, and a password. */
export default function Connection() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const store = useAppSelector(storeSelector);
  const goBack = useGoBack();
  useCancelSignIn();
  usePreloadScreens(
    () => import('@/navigation/AppNavigator'),
    () => import('./Password'),
    () => import('@/screens/Registration/Registration'),
  );
  const { credentials, fault, setFault, change } = useCredentials();
  // Members who renew a linked account can't register.
  const isRenewing = useAppSelector(({ auth }) => auth.data.accountChange?.kind === 'renewing');
  const general = store?.settings?.general;
  const isRegister = !isRenewing && (general?.isRegister ?? false);
  const company = {
    auth_socity_switch: general?.auth_socity_switch,
    auth_phone_switch: general?.auth_phone_switch,
  };

  const login = useRequest(actions.auth.login, {
    answered(member) {
      if (!member.isAuthenticated) go(REGISTRATION, { ...company, credentials: trimmed() });
    },
    ...faultHandlers(setFault, REFUSED),
  });
  useSlowWarning(login.isWaiting && !fault, setFault);

  /** Phone keyboards add a space after a suggested word. */
  const trimmed = () => ({
    email: credentials.email.trim(),
    password: credentials.password.trim(),
  });

  function correct(typed: Credentials) {
    const isOther = typed.email !== credentials.email || typed.password !== credentials.password;
    if (isOther && login.isWaiting) {
      // The pending answer would open the account of the old input.
      void dispatch(actions.auth.cancelLogin());
      login.drop();
    }
    change(typed);
  }

  function submit() {
    if (fault) login.drop();
    setFault(null);
    login.send({ ...trimmed(), idstore: store?.id });
    log('step_login_validate_event');
  }

  function register() {
    setFault(null);
    log('step_signin_event');
    go(REGISTRATION, { ...company, newRegister: true });
  }

  function askPassword() {
    setFault(null);
    if (isRegister) log('step_login_mail_event');
    const { email } = trimmed();
    go(PASSWORD, email.includes('@') ? { email } : undefined);
  }

  return (
    <AuthTemplate
      customization={store?.settings}
      titleConfig={{ label: t('auth_connection_title') }}
      descriptionConfig={useOpenAccount()}
      loading={login.isWaiting && !fault}
      goBack={goBack}
      form={
        <CredentialFields
          credentials={credentials}
          isRefused={fault === REFUSED}
          onChange={correct}
        />
      }
      // Only a refusal marks the fields; other errors appear above the button.
      fault={fault && fault !== REFUSED ? t(fault) : undefined}
      buttonConfig={{
        label: t('auth_connection_button'),
        action: submit,
        disabled: !trimmed().email || !trimmed().password,
      }}
      linkConfig={
        isRegister
          ? {
              description: t('auth_connection_no_account'),
              label: t('auth_connection_sign_up'),
              action: register,
            }
          : { label: t('auth_connection_missing_password'), action: askPassword }
      }
    >
      {isRegister && (
        <AuthLink label={t('auth_connection_missing_password')} action={askPassword} />
      )}
    </AuthTemplate>
  );
}
