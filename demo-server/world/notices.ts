import { sticker, thing } from '../pictures/addresses.ts';
import type { Member, Notice, World } from './types.ts';

export type Message = Pick<Notice, 'type' | 'title' | 'body'> & {
  emoji: string;
  target?: Notice['target'];
  /** Picture of the message; by default one of the emoji. Null: none. */
  picture?: string | null;
  at?: number;
};

/** A member's name in messages. */
export const nameOf = ({ firstname, username }: Member) => firstname || username;

/** Puts a message on top of a member's notifications. */
export function sendNotice(world: World, { notices }: Member, message: Message) {
  const { emoji, picture = thing(emoji, notices.length), at = Date.now(), ...rest } = message;
  world.nextId += 1;
  notices.unshift({
    idnotification: world.nextId,
    large_text: message.body,
    readAt: null,
    viewed: false,
    icon: sticker(emoji),
    target: {},
    ...rest,
    picture,
    at,
  });
}

/** Marks a message as read. Returns false if there is none with this id. */
export function markRead({ notices }: Member, idnotification: number | null | undefined) {
  const notice = notices.find((entry) => entry.idnotification === idnotification);
  if (!notice) return false;
  notice.readAt ??= Date.now();
  notice.viewed = true;
  return true;
}
