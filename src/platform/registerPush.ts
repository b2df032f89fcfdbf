import { recordError } from '@/services/crashReports';
import { push } from './push';
import type { Storage } from './storage';

/** Asks for push messages and keeps the answer for the requests that tell the server of it. */
export async function registerPush(storage: Storage): Promise<void> {
  try {
    const isAllowed = await push.isAllowed();
    await storage.set('@state_notification', isAllowed ? 'enabled' : 'disabled');
    const token = isAllowed ? await push.token() : null;
    if (token) await storage.set('@notification_token', token);
  } catch (error) {
    // A phone without push services: the app does without.
    recordError(error);
  }
}
