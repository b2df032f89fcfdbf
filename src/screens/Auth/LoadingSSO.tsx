import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GoBackButton } from '@/components/common/GoBackButton';
import { showDialog } from '@/components/common/showDialog';
import { untilOnline } from '@/components/common/useBackOnline';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { go, replace } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { latestLink } from '@/platform/links';
import { useBackPress } from '@/platform/useBackPress';
import { authorize, oauthConfig, returnOf, takeCode } from '@/services/singleSignOn';
import { storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { useCancelSignIn } from './useCancelSignIn';

const { CODE, LOADINGSSO, REGISTRATION } = ROUTES.AUTH;

/** The member signs in on the company's own page, outside the app. */
export default function LoadingSSO() {
  const { t } = useTexts();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const store = useAppSelector(storeSelector);
  const { accountChange, returning, wantsSignIn } = useAppSelector(({ auth }) => auth.data);
  const returned = useParams(LOADINGSSO);
  useCancelSignIn();
  const used = useRef<typeof returned>(undefined);

  function leave(errorMessage?: TextKey) {
    const isRenewing = accountChange?.kind === 'renewing';
    if (!isRenewing && returning?.after !== 'choice') {
      // After an ended session there is no earlier step to return to: replace this one.
      (returning ? replace : go)(CODE, { errorMessage });
      return;
    }
    // The sign-in was started from the profile: return to the open account.
    dispatch(isRenewing ? actions.auth.endAccountChange() : actions.auth.endSignIn());
    if (errorMessage) notice(errorMessage);
  }

  useBackPress(isFocused ? () => leave() : undefined);

  const login = useRequest(actions.auth.loginSSO, {
    answered(signedIn) {
      if (signedIn.isAuthenticated) return;
      // Android also sets the link's params here: ignore them if the member comes back.
      used.current = returned;
      const { email, create_type } = signedIn.member;
      go(REGISTRATION, {
        is_sso: create_type === 'sso',
        credentials: { email, password: null },
      });
    },
    ...faultHandlers(leave, 'auth_connection_feedback'),
  });

  /**
   * The company's page opens only after a tap: in browsers, Back from it starts the app again. Ask
   * after an ended session, as somebody else may hold the phone.
   */
  async function isWanted(): Promise<boolean> {
    // With a used code, the member is back from the registration.
    if (wantsSignIn || used.current) return true;
    if (returning?.after !== 'refusal') return false;
    const words = { text: t('common_logged_out'), confirm: t('auth_connection_button') };
    return Boolean(await showDialog({ ...words, cancel: t('common_close') }));
  }

  /**
   * The code that the member has come back with, else one from a new visit to the company's page.
   */
  async function findCode(attempt: { isCancelled: boolean }): Promise<string | null> {
    if (returned.state !== undefined && returned !== used.current) {
      used.current = returned;
      return takeCode({ code: returned.isAndroidRedirection, state: returned.state });
    }
    // Android may have ended the app during the visit: then the link back has started it.
    const code = await takeCode(returnOf(latestLink()));
    if (code) return code;
    const config = oauthConfig(store?.code_store?.oauth_authorization_url);
    if (!config) throw new Error('The company has no usable address for its sign-in');
    if (!(await isWanted())) return null;
    // Offline, the browser would only show an error page: wait.
    await untilOnline();
    return attempt.isCancelled ? null : authorize(config);
  }

  const signIn = useEffectEvent(async (attempt: { isCancelled: boolean }) => {
    const code = await findCode(attempt).catch(() => undefined);
    if (attempt.isCancelled) return;
    const code_store = store?.code_store?.code_store;
    if (code && code_store) login.send({ authorization_code: code, code_store });
    else leave(code === undefined ? 'auth_connection_feedback' : undefined);
  });

  useEffect(() => {
    if (!isFocused) return;
    const attempt = { isCancelled: false };
    signIn(attempt);
    return () => {
      attempt.isCancelled = true;
    };
  }, [isFocused]);

  return (
    <View style={styles.page}>
      <LoadingPage title={store?.translations?.loading_app_title} />
      <GoBackButton onClick={() => leave()} size={60} top={top + 10} left={6} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
