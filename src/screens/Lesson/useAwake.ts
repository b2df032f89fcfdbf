import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useOnFocus } from '@/navigation/useOnFocus';

const TAG = 'lesson';

/** Keeps the phone awake while the page is in front: who reads to a customer touches nothing. */
export function useAwake() {
  useOnFocus(() => {
    // A browser that saves its battery says no.
    const isAwake = activateKeepAwakeAsync(TAG).then(
      () => true,
      () => false,
    );
    return () => isAwake.then((is) => (is ? deactivateKeepAwake(TAG) : undefined));
  });
}
