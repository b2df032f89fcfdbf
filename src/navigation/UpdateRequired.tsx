import { useEffect } from 'react';
import { AppState, Platform } from 'react-native';
import { Dialog } from '@/components/common/Dialog';
import { ENV } from '@/constants/env';
import { useTexts } from '@/localization/useTexts';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { openAddress } from '@/utils/openAddress';

/** The schemes of the two phones' own store apps. */
const STORE_SCHEMES = ['itms-apps', 'market'];

const forget = actions.auth.reset({ keys: ['available.checkAppVersion'] });

/** Asks at each return to the app whether this version will do, and shows the way to a newer one. */
export function UpdateRequired() {
  const { t } = useTexts();
  const store = useAppStore();
  const isRequired = useAppSelector(({ auth }) => auth.available.checkAppVersion);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (appState) => {
      const { loading, available } = store.getState().auth;
      const isIdle = !loading.checkAppVersion && available.checkAppVersion === null;
      if (appState === 'active' && isIdle) store.dispatch(actions.auth.checkAppVersion());
    });
    return () => subscription.remove();
  }, [store]);

  useEffect(() => {
    if (isRequired === false) store.dispatch(forget);
  }, [isRequired, store]);

  function update() {
    store.dispatch(forget);
    const page = ENV.STORE_URLS[Platform.OS as keyof typeof ENV.STORE_URLS];
    openAddress(page, STORE_SCHEMES);
  }

  return (
    <Dialog
      isVisible={isRequired === true}
      title=""
      confirm={t('update_app_button_title')}
      onConfirm={update}
      // A tap beside it does not pass over an update that the server requires.
      onCancel={() => undefined}
    >
      {t('update_app_title')}
    </Dialog>
  );
}
