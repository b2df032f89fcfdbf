import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { recordError } from '@/services/crashReports';

/** iOS wants members asked before an app measures its use. Nothing depends on the answer. */
export async function askToMeasure(): Promise<void> {
  await requestTrackingPermissionsAsync().catch(recordError);
}
