import type { Pieces } from '@/platform/pieces';
import { isRecord } from '@/services/wire';

/** Names the member to whom all other pieces belong. */
export const OWNER = 'auth.currentMember';

/** What a member has answered or written, and the server does not know yet. */
export const ONLY_COPIES = [
  'products.savedQuizz',
  'battle.unsent',
  'dailyquestion.unsent',
  'form.drafts',
  'members.question',
  'members.prompt',
];

/** Waits for its answer in the tab that has asked it. */
export const ASKED = 'members.question';

/** Whose it is; nobody's where it can't be read. */
export function idOf(text: string | undefined): unknown {
  try {
    const member: unknown = text && JSON.parse(text);
    return isRecord(member) ? member.idmember : undefined;
  } catch {
    return undefined;
  }
}

/** Those that the device holds of the same member: another tab may have written them. `owner`: ours. */
export async function onlyCopiesOf(pieces: Pieces, owner: string | undefined) {
  const held = await pieces.read([OWNER, ...ONLY_COPIES]);
  const id = idOf(owner);
  if (id === undefined || id !== idOf(held.get(OWNER))) return [];
  return ONLY_COPIES.map((name) => [name, held.get(name) ?? ''] as const);
}
