import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { withTimeLimit } from '@/database/timeLimit';
import { go } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import type { RootState } from '@/state/rootReducer';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { isHeld, PATIENCE, PAUSE, startUpRequests } from './startUp';
import { useRefusal } from './useRefusal';

/**
 * Opens the signed-in app: at once from what the device holds, or when the first answers are in.
 * It stays beneath the tabs; coming back to it opens them again.
 */
export function LoadingApp() {
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const refusal = useRefusal();
  const idmember = useAppSelector(({ auth }) => auth.data.currentMember?.idmember);
  const canOpen = useAppSelector(({ auth }) => isHeld(auth, idmember)) && !refusal;
  const hasFailed = useAppSelector(
    ({ auth }) => auth.errors.launch !== null && !auth.loading.launch,
  );

  useEffect(() => {
    for (const request of startUpRequests(store.getState())) dispatch(request);
  }, [dispatch, store]);

  useEffect(() => {
    if (isFocused && canOpen) go(ROUTES.APP.HOME.HOME);
  }, [isFocused, canOpen]);

  const isWaiting = isFocused && !canOpen;

  const giveUp = useEffectEvent(() => {
    dispatch(actions.auth.logout());
    notice('popup_internet');
  });

  useEffect(() => {
    if (!isWaiting || !hasFailed || refusal) return;
    const timer = setTimeout(() => {
      for (const request of startUpRequests(store.getState())) dispatch(request);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting, hasFailed, refusal, dispatch, store]);

  useEffect(() => {
    if (!isWaiting) return;
    let open = () => {};
    const opened = new Promise<void>((resolve) => {
      open = resolve;
    });
    withTimeLimit(idmember ? PATIENCE : 0, opened).catch(() => giveUp());
    return open;
  }, [isWaiting, idmember]);

  return <LoadingPage />;
}
