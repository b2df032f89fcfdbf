import type { Pieces } from '@/platform/pieces';
import { isRecord } from '@/services/wire';

/** Names the member to whom all other pieces belong. */
export const OWNER = 'auth.currentMember';

/** Answers and texts of the member that the server doesn't have yet. */
export const ONLY_COPIES = [
  'products.savedQuizz',
  'battle.unsent',
  'dailyquestion.unsent',
  'form.drafts',
  'form.unanswered',
  'members.question',
  'members.prompt',
];

/** The question to the assistant. Only the tab that sent it waits for the answer. */
export const ASKED = 'members.question';

/** The id in a saved member; undefined if it can't be read. */
export function idOf(text: string | undefined): unknown {
  try {
    const member: unknown = text && JSON.parse(text);
    return isRecord(member) ? member.idmember : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Unsent data that the device holds for this member, perhaps from another tab. `owner`: this tab's
 * member, as saved.
 */
export async function onlyCopiesOf(pieces: Pieces, owner: string | undefined) {
  const held = await pieces.read([OWNER, ...ONLY_COPIES]);
  const id = idOf(owner);
  if (id === undefined || id !== idOf(held.get(OWNER))) return [];
  return ONLY_COPIES.map((name) => [name, held.get(name) ?? ''] as const);
}
