import { recordError } from '@/services/crashReports';
import { push } from './push';
import type { Storage } from './storage';

/** Asks for permission to send push messages, and saves the answer for later requests. */
export async function registerPush(storage: Storage): Promise<void> {
  try {
    const isAllowed = await push.isAllowed();
    await storage.set('@state_notification', isAllowed ? 'enabled' : 'disabled');
    const token = isAllowed ? await push.token() : null;
    if (token) await storage.set('@notification_token', token);
  } catch (error) {
    // The phone may have no push services: the app works without them.
    recordError(error);
  }
}
