import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useOnFocus } from '@/navigation/useOnFocus';

const TAG = 'lesson';

/** Keeps the screen on while the page is open: members read it to customers without touching it. */
export function useAwake() {
  useOnFocus(() => {
    // Browsers refuse this in battery-saving mode.
    const isAwake = activateKeepAwakeAsync(TAG).then(
      () => true,
      () => false,
    );
    return () => isAwake.then((is) => (is ? deactivateKeepAwake(TAG) : undefined));
  });
}
