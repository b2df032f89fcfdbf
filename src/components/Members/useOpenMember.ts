import { useSyncExternalStore } from 'react';
import { toMember } from '@/navigation/open/others';
import { useOpen } from '@/navigation/open/useOpen';
import type { User } from '@/records/member';

/** The member last tapped, until their page opens. The app opens one at a time, whoever asks. */
let wanted: { id: number } | null = null;
const listeners = new Set<() => void>();

function want(next: typeof wanted) {
  wanted = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Gives the way to a member's page, for lists whose rows show which one is on its way. */
export function useOpenMember() {
  const open = useOpen('');

  return async ({ id, store }: Pick<User, 'id'> & { store?: Pick<User['store'], 'id'> }) => {
    const mine = { id };
    want(mine);
    await open(toMember, { idmember: id, idstore_pos: store?.id ?? 0 });
    if (wanted === mine) want(null);
  };
}

/** Whether this member's page is on its way. */
export function useIsOpening(id: number | undefined): boolean {
  return useSyncExternalStore(subscribe, () => id !== undefined && wanted?.id === id);
}
