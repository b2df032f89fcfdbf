import type { Storage } from '@/platform/storage';

/** What the company lookup and the launch tell the server of this device. */
export async function deviceFacts(storage: Storage) {
  const [notification_token, os_name, device_language, state_notification] = await Promise.all([
    storage.get('@notification_token'),
    storage.get('@os_name'),
    storage.get('@device_language'),
    storage.get('@state_notification'),
  ]);
  // The advertising id is never asked for; the server wants its field all the same.
  return { notification_token, idfa: null, os_name, device_language, state_notification };
}
