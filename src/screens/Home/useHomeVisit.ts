import { useEffect } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { currentPosSelector, profileSelector, storeSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/** Tells analytics and crash reports who the member is, whenever that changes. */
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
          // Never send the real email address.
          member_email: '',
        }
      : null;
  const known = JSON.stringify(properties);

  useEffect(() => {
    const latest = JSON.parse(known) as typeof properties;
    if (!latest) return;
    fanalytics.initAnalyticsEnable();
    fanalytics.setUserProperties(latest);
    fanalytics.initCrashlytics(latest.member_id, latest);
  }, [known]);
}

/** Reports each visit to Home. */
export function useHomeVisit() {
  useMemberProperties();
  useOnFocus(() => fanalytics.logEvent('menu_event', { screen: '', id_menu: 'home_view' }));
}
