import { useSyncExternalStore } from 'react';
import { showDialog } from '@/components/common/showDialog';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go, navigationRef } from '@/navigation/navigate';
import type { User } from '@/records/member';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppStore } from '@/state/store';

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

const place = () => navigationRef.getCurrentRoute()?.key;

/** Gives the way to a member's page: one's own at once, a colleague's when they have been loaded. */
export function useOpenMember() {
  const { t } = useTexts();
  const store = useAppStore();
  const dispatch = useAppDispatch();

  return async ({ id, store: shop }: Pick<User, 'id'> & { store?: Pick<User['store'], 'id'> }) => {
    want(null);
    if (id === store.getState().auth.data.currentMember?.idmember) go(ROUTES.APP.PROFILE.HOME);
    else if (shop?.id) {
      const mine = { id };
      const from = place();
      want(mine);
      const endings = await Promise.all([
        dispatch(actions.poss.getPos({ idstore_pos: shop.id })),
        dispatch(actions.members.getMember({ idmember: id })),
      ]);
      if (wanted !== mine) return;
      want(null);
      if (place() !== from) return;
      if (endings.every(({ status }) => status === 'answered')) {
        go(ROUTES.APP.PROFILE.SELECTED, { idmember: id, idstore_pos: shop.id });
      } else void showDialog({ text: t('common_error'), confirm: t('common_close') });
    }
  };
}

/** Whether this member's page is on its way. */
export function useIsOpening(id: number | undefined): boolean {
  return useSyncExternalStore(subscribe, () => id !== undefined && wanted?.id === id);
}
