import { useSyncExternalStore } from 'react';
import { toMember } from '@/navigation/open/others';
import { useOpen } from '@/navigation/open/useOpen';
import type { User } from '@/records/member';

/** The member tapped last, until their page opens. Only one page opens at a time. */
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

/** Returns a function that opens a member's page. `useIsOpening` tells which one is loading. */
export function useOpenMember() {
  const open = useOpen('');

  return async ({ id, store }: Pick<User, 'id'> & { store?: Pick<User['store'], 'id'> }) => {
    const mine = { id };
    want(mine);
    await open(toMember, { idmember: id, idstore_pos: store?.id ?? 0 });
    if (wanted === mine) want(null);
  };
}

/** Whether this member's page is loading. */
export function useIsOpening(id: number | undefined): boolean {
  return useSyncExternalStore(subscribe, () => id !== undefined && wanted?.id === id);
}
