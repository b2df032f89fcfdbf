import type { Storage } from '@/platform/storage';

/** Facts about this device that the company lookup and the launch send. */
export async function deviceFacts(storage: Storage) {
  const [notification_token, os_name, device_language, state_notification] = await Promise.all([
    storage.get('@notification_token'),
    storage.get('@os_name'),
    storage.get('@device_language'),
    storage.get('@state_notification'),
  ]);
  // The server expects `idfa`, but the app never reads the advertising id.
  return { notification_token, idfa: null, os_name, device_language, state_notification };
}
