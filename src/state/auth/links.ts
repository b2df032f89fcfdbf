import type { RawGateway } from '@/records/profile';
import type { Changes, SliceOf } from '@/state/framework/operation';
import type { AccountLink, AuthData, SignedInMember } from './data';

type Slice = SliceOf<AuthData>;

export function linkOf(data: AuthData, member: SignedInMember, connected = true): AccountLink {
  return {
    code_store: data.launch.store?.code_store,
    user_id: member.idmember,
    store_id: data.launch.store?.idstore,
    id_pos: member.idstore_pos,
    autologin_hash: member.authentification_token,
    connected,
  };
}

/** How a linked account is reached, as the profile answer lists it. */
export function gatewayLink(gateway: RawGateway): AccountLink {
  const { code_store, idmember: user_id, idstore: store_id, autologin_hash } = gateway;
  return { code_store, user_id, store_id, autologin_hash, connected: true };
}

/** The list with the account's entry changed, or added at the end: each account stands once. */
export function withLink(links: readonly AccountLink[], link: AccountLink): AccountLink[] {
  const others = links.filter(({ user_id }) => user_id !== link.user_id);
  return others.length === links.length
    ? [...links, link]
    : links.map((held) => (held.user_id === link.user_id ? { ...held, ...link } : held));
}

/** The member's new token replaces the old one wherever it is kept. */
export function renewToken(data: AuthData, member: SignedInMember): Partial<AuthData> {
  const { authentification_token, idmember } = member;
  if (!authentification_token) return {};
  const renewed = (link: AccountLink | null) =>
    link?.user_id === idmember ? { ...link, autologin_hash: authentification_token } : link;
  return {
    currentMember: data.currentMember && { ...data.currentMember, authentification_token },
    connectedUsers: data.connectedUsers.map((link) => renewed(link) ?? link),
    profileLoginUser: renewed(data.profileLoginUser),
  };
}

/** Ends whatever the profile page had started: an addition, or a renewed sign-in. */
export const flowsEnded = {
  available: {
    isFromProfileLoginGetStore: false,
    profileLoginOtherAccountAvailable: false,
    profileAddOtherAccountAvailable: false,
  },
  data: {
    profileLoginMainUser: null,
    profileLoginUser: null,
    profileAddMainUser: null,
  },
} satisfies Changes<AuthData>;

/** The account that opens when the member logs out of this one: the last other one signed in. */
export function nextAccount({ connectedUsers, currentMember }: AuthData): AccountLink | undefined {
  return connectedUsers.findLast(
    ({ user_id, connected }) => connected && user_id !== currentMember?.idmember,
  );
}

/**
 * An account that the profile page has added, or signed in again, leads from now on: the loader of
 * linked accounts brings its data. After an addition `profileAddMainUser` stays, so that the loader
 * can link the two on the server.
 */
export function promoteLinked(slice: Slice, member: SignedInMember): Changes<AuthData> {
  const { available, data } = slice;
  const isRenewed = Boolean(available.isFromProfileLoginGetStore);
  if (!isRenewed && !available.profileAddOtherAccountAvailable) return {};
  const mainUser = linkOf(data, member);
  return {
    available: flowsEnded.available,
    data: {
      ...(isRenewed ? flowsEnded.data : {}),
      mainUser,
      switchedFrom: isRenewed ? data.profileLoginMainUser : data.profileAddMainUser,
      connectedUsers: withLink(data.connectedUsers, mainUser),
    },
  };
}
