import type { RawLookup } from '@/records/lookup';
import type { AccountLink, AuthData, LaunchData, SignedInMember } from './data';

/** Resets the sign-in steps, once they are finished or given up. */
export const noPendingSignIn = {
  accountChange: null,
  lookup: null,
  newcomer: null,
  returning: null,
} satisfies Partial<AuthData>;

/** The company's data, without the member's progress. */
export function companyPart(from: RawLookup | LaunchData) {
  const { store, code_store, languages, settings, cgu, jobs } = from;
  const { settings_globals, language_settings } = from;
  return {
    ...{ store, code_store, languages, settings, cgu, jobs },
    ...{ settings_globals, language_settings },
  };
}

/** The launch data with the company's part from its lookup. */
export const withCompany = (held: LaunchData, lookup: RawLookup): LaunchData => ({
  ...held,
  ...companyPart(lookup),
  // Keep the texts of a member who signs in again: the lookup's are in the device's language.
  ...(held.member &&
    held.store?.code_store === lookup.store.code_store && {
      language_settings: held.language_settings,
    }),
  timestamp: lookup.timestamp,
});

export function linkOf(data: AuthData, member: SignedInMember): AccountLink {
  const { store } = data.lookup ?? data.launch;
  return {
    code_store: store?.code_store,
    user_id: member.idmember,
    store_id: store?.idstore,
    id_pos: member.idstore_pos,
    autologin_hash: member.authentification_token,
    connected: true,
  };
}

/** Adds an account at the end of the list, or moves it there with its new data. */
export function withLink(links: readonly AccountLink[], link: AccountLink): AccountLink[] {
  const isOther = ({ user_id }: AccountLink) => user_id !== link.user_id;
  return [...links.filter(isOther), { ...links.find((other) => !isOther(other)), ...link }];
}

/** Removes the token of an account after its log-out. */
export function withoutToken(links: readonly AccountLink[], idmember: number | undefined) {
  return links.map((link) =>
    link.user_id === idmember ? { ...link, connected: false, autologin_hash: undefined } : link,
  );
}

/** The member's new token replaces the old one wherever it is kept. */
export function renewToken(data: AuthData, member: SignedInMember): Partial<AuthData> {
  const { authentification_token: token, idmember } = member;
  const { currentMember, connectedUsers } = data;
  if (!token) return {};
  return {
    currentMember:
      currentMember?.idmember === idmember
        ? { ...currentMember, authentification_token: token }
        : currentMember,
    connectedUsers: connectedUsers.map((link) =>
      link.user_id === idmember ? { ...link, autologin_hash: token } : link,
    ),
  };
}

/**
 * Lets a member in. If they have added or renewed a linked account, the previous account stays
 * until the other one is loaded.
 */
export function completeSignIn(
  data: AuthData,
  member: SignedInMember,
  firstConnect: boolean,
): Partial<AuthData> {
  const accounts = data.accounts.filter(({ id }) => id !== member.idmember);
  const { accountChange: change, lookup } = data;
  if (change) {
    const { from, kind } = change;
    const account = linkOf(data, member);
    return {
      accounts,
      newcomer: null,
      accountChange: { kind: 'switching', account, from, isNew: kind === 'adding' },
    };
  }
  return {
    ...noPendingSignIn,
    accounts,
    isAuthenticated: true,
    firstConnect,
    currentMember: member,
    // The company may have changed since the last launch: the next one brings everything.
    ...(lookup && { launch: withCompany(data.launch, lookup), clean_cache_changed: false }),
  };
}
