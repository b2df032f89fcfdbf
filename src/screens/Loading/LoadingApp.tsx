import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { failureText } from '@/localization/failureText';
import { go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import type { Failure } from '@/services/failure';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { isAnswer, retryUntilAnswered } from './retryUntilAnswered';
import {
  hasSavedData,
  isSessionOver,
  START_TIMEOUT,
  startUpRequests,
  tokenRefusals,
} from './startUp';
import { useForcedSignOut, useRefusal } from './useRefusal';

/**
 * Opens the signed-in app: at once from saved data, or when the first answers are in. It stays
 * below the tabs; coming back to it opens them again.
 */
export function LoadingApp() {
  const notice = useNotice();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const refusal = useRefusal();
  const idmember = useAppSelector(({ auth }) => auth.data.currentMember?.idmember);
  const canOpen = useAppSelector(({ auth }) => hasSavedData(auth, idmember)) && !refusal;
  const doubts = useAppSelector(tokenRefusals, shallowEqual);
  const isWaiting = isFocused && !canOpen;
  usePreloadScreens(() => import('@/screens/Home/HomeNewDashboard'));

  const hasAnswered = useRef(false);
  const isProfileRefused = useRef(false);
  /** The failure after which the loader waits for another launch. */
  const forgiven = useRef<Failure>(null);
  const isAwaited = useEffectEvent(() => isWaiting);
  const leave = useEffectEvent(useForcedSignOut());
  /** Whether the session has ended, perhaps after the app has opened from saved data. */
  const [hasSessionEnded, setHasSessionEnded] = useState(false);
  const isOver = hasSessionEnded || refusal === 'KO-AUTH';
  const isAtTabs = useNavigationState(({ routes }) => routes.length <= 2);

  useEffect(() => {
    // Don't interrupt a quiz or a battle: wait until the member is back at the tabs.
    if (isOver && isAtTabs && store.getState().auth.data.isAuthenticated) leave('KO-AUTH');
  }, [store, isOver, isAtTabs]);

  useEffect(() => {
    let isOpen = true;
    for (const request of startUpRequests(store.getState())) {
      retryUntilAnswered(store.dispatch, request, () => isOpen && isAwaited()).then((ending) => {
        const isLaunch = request.type === actions.auth.launch.type;
        if (isOpen && isLaunch && isSessionOver(ending)) setHasSessionEnded(true);
        if (ending.status === 'answered') hasAnswered.current = true;
        if (ending.status === 'refused' && request.type === actions.auth.getProfile.type)
          isProfileRefused.current = true;
      });
    }
    return () => {
      isOpen = false;
    };
  }, [store]);

  useEffect(() => {
    // The refused token may be another account's: the launch request settles it.
    if (doubts.length) {
      void store
        .dispatch(actions.auth.launch())
        .then((ending) => isSessionOver(ending) && setHasSessionEnded(true));
    }
  }, [store, doubts]);

  useEffect(() => {
    if (isFocused && canOpen) go(ROUTES.APP.HOME.HOME);
  }, [isFocused, canOpen]);

  /** Why the app can't open. */
  function reason() {
    if (idmember === undefined) return 'common_logged_out';
    if (isProfileRefused.current) return 'common_error';
    const { launch, getProfile } = store.getState().auth.errors;
    return failureText(launch ?? getProfile ?? { status: 408, message: '' });
  }

  const giveUp = useEffectEvent(() => {
    notice(reason());
    void store.dispatch(actions.auth.logout());
  });

  /** Whether to keep waiting: the small answers are in, and a large one is slow on bad Wi-Fi. */
  const isComing = useEffectEvent(() => {
    const { launch, getProfile } = store.getState().auth.errors;
    const isPossible = idmember !== undefined && !isProfileRefused.current;
    // A launch that breaks off is repeated. Wait for only one more attempt: each may break off.
    forgiven.current ??= launch;
    const hasFailed = getProfile || (launch && (isAnswer(launch) || launch !== forgiven.current));
    return isPossible && hasAnswered.current && !hasFailed;
  });

  useEffect(() => {
    if (!isWaiting) return;
    let open = () => {};
    const opened = new Promise<void>((resolve) => {
      open = resolve;
    });
    const wait = (seconds: number): Promise<void> =>
      withTimeLimit(seconds, opened).catch(() => (isComing() ? wait(seconds) : giveUp()));
    void wait(idmember ? START_TIMEOUT : 0);
    return open;
  }, [isWaiting, idmember]);

  return <LoadingPage isInFront={isFocused} />;
}
