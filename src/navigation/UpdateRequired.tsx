import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Dialog } from '@/components/common/Dialog';
import { useTexts } from '@/localization/useTexts';
import { getNewVersion } from '@/platform/newVersion';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';

/** Asks at each return to the app whether this version will do, and shows the way to a newer one. */
export function UpdateRequired() {
  const { t } = useTexts();
  const store = useAppStore();
  const isRequired = useAppSelector(({ auth }) => auth.data.isUpdateRequired);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') void store.dispatch(actions.auth.checkAppVersion());
    });
    return () => subscription.remove();
  }, [store]);

  function update() {
    void store.dispatch(actions.auth.followUpdate());
    getNewVersion();
  }

  return (
    <Dialog
      isVisible={isRequired}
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
