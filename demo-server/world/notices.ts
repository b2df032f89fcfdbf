import type { Member, Notice, World } from './types.ts';

type Message = Pick<Notice, 'type' | 'title' | 'body' | 'icon' | 'target'> &
  Partial<Pick<Notice, 'at' | 'picture'>>;

/** How messages call a member. */
export const nameOf = ({ firstname, username }: Member) => firstname || username;

/** Puts a message on top of a member's notifications. */
export function sendNotice(world: World, { notices }: Member, message: Message) {
  world.nextId += 1;
  notices.unshift({
    idnotification: world.nextId,
    large_text: message.body,
    at: Date.now(),
    readAt: null,
    viewed: false,
    picture: null,
    ...message,
  });
}

/** Marks a message as read, if there is one of this number. */
export function markRead({ notices }: Member, idnotification: number | null | undefined) {
  const notice = notices.find((entry) => entry.idnotification === idnotification);
  if (!notice) return false;
  notice.readAt ??= Date.now();
  notice.viewed = true;
  return true;
}
