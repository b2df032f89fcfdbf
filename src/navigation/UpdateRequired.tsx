import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Dialog } from '@/components/common/Dialog';
import { useTexts } from '@/localization/useTexts';
import { updateApp } from '@/platform/newVersion';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';

/**
 * Checks on each return to the app whether the server still accepts this version, and offers a
 * newer one if not.
 */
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
    updateApp();
  }

  return (
    <Dialog
      isVisible={isRequired}
      title=""
      confirm={t('update_app_button_title')}
      onConfirm={update}
      // A tap outside the dialog must not dismiss a required update.
      onCancel={() => undefined}
    >
      {t('update_app_title')}
    </Dialog>
  );
}
