import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useOnFocus } from '@/navigation/useOnFocus';

const TAG = 'lesson';

/** Keeps the phone awake while the page is in front: who reads to a customer touches nothing. */
export function useAwake() {
  useOnFocus(() => {
    const isAwake = activateKeepAwakeAsync(TAG);
    return () => isAwake.then(() => deactivateKeepAwake(TAG)).catch(() => undefined);
  });
}
