import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { recordError } from '@/services/crashReports';

/** Wait: iOS drops the question during start-up or right after another. */
function untilActive(): Promise<void> {
  return new Promise((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}

/** iOS wants members asked before an app measures its use. Nothing depends on the answer. */
export async function askToTrack(): Promise<void> {
  await untilActive();
  await requestTrackingPermissionsAsync().catch(recordError);
}
