import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { fanalytics } from '@/services/analytics';
import { currentPosSelector, profileSelector, storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import type { RootState } from '@/state/rootReducer';
import { useAppSelector } from '@/state/store';

/** Tells analytics and crash reports whose app this is, again when that changes. */
function useMemberProperties() {
  const store = useAppSelector(storeSelector);
  const pos = useAppSelector(currentPosSelector);
  const profile = useAppSelector(profileSelector);
  const properties =
    store && pos && profile
      ? {
          member_magasin: String(pos.label),
          member_enseigne: String(store.code),
          member_id: String(profile.id),
          member_enseigne_id: String(store.id),
          member_magasin_id: String(profile.store?.id),
          // Never the address itself.
          member_email: '',
        }
      : null;
  const known = JSON.stringify(properties);

  useEffect(() => {
    const told = JSON.parse(known) as typeof properties;
    if (!told) return;
    fanalytics.initAnalyticsEnable();
    fanalytics.setUserProperties(told);
    fanalytics.initCrashlytics(told.member_id, told);
  }, [known]);
}

/** What happens whenever Home comes to the front. */
export function useHomeVisit() {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  useMemberProperties();

  useEffect(() => {
    if (!isFocused) return;
    fanalytics.logEvent('menu_event', { screen: '', id_menu: 'home_view' });
    // A member whom the server has just refused is on the way out: the log-in step tells them why.
    if (store.getState().auth.data.isAuthenticated) {
      store.dispatch(actions.auth.reset({ keys: ['data.fromDisconnect'] }));
    }
  }, [store, isFocused]);
}
