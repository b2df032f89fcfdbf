import { cleanDatabase } from '@/database/dbOperation';
import { badge } from '@/platform/badge';
import { MEMBER_KEYS, type Storage } from '@/platform/storage';
import { operations } from '@/state/framework/operation';
import { type AccountLink, type AuthData, initialAuth } from './data';
import { withoutToken } from './signInUpdates';

/** Deletes what the device keeps of a member outside the store. */
export async function forgetMember(storage: Storage): Promise<void> {
  await Promise.all([...MEMBER_KEYS.map(storage.remove), cleanDatabase()]);
}

const operation = operations<AuthData>();

export const signOutOperations = {
  /**
   * Logs out at once, without a request. `next`: another account of the same person to open; `left`
   * then stays in the list, without its token.
   */
  logout: operation<{ next: AccountLink; left: AccountLink } | undefined>({
    type: 'auth/logout',
    leaves: 'app',
    apply({ data: { accounts, connectedUsers } }, { args }) {
      if (!args) return { data: initialAuth };
      const { next: account, left } = args;
      return {
        data: {
          ...initialAuth,
          accounts,
          connectedUsers: withoutToken(connectedUsers, left.user_id),
          accountChange: { kind: 'switching', account, from: null },
        },
      };
    },
    async after(_answered, { storage }) {
      badge.show(0);
      await storage.remove('userToken');
      await forgetMember(storage);
    },
  }),
};
