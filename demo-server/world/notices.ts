import type { Member } from './types.ts';

/** Marks a message as read, if there is one of this number. */
export function markRead({ notices }: Member, idnotification: number | null | undefined) {
  const notice = notices.find((entry) => entry.idnotification === idnotification);
  if (!notice) return false;
  notice.readAt ??= Date.now();
  notice.viewed = true;
  return true;
}
