import { getRandomBytes } from 'expo-crypto';
import { visitIdentityProvider } from '@/platform/identityProvider';
import { storage } from '@/platform/storage';
import { encodeBody } from '@/services/wire';

/** A decoded value of an address's query; undefined if it is missing or broken. */
function queryValue(address: string, name: string): string | undefined {
  const written = new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1];
  try {
    return written && decodeURIComponent(written);
  } catch {
    return undefined;
  }
}

/** Reads the identity provider's settings from the company's address; undefined if incomplete. */
export function oauthConfig(address = '') {
  const [endpoint] = address.split('?');
  const clientId = queryValue(address, 'client_id');
  const redirectUri = queryValue(address, 'redirect_uri');
  // Many servers write a space as "+".
  const scopes = queryValue(address.replaceAll('+', '%20'), 'scope')?.split(',');
  // A browser would run a "javascript:" address as part of this page.
  const isPage = /^https?:\/\//i.test(endpoint ?? '');
  return endpoint && isPage && clientId && redirectUri && scopes
    ? { endpoint, clientId, redirectUri, scopes }
    : undefined;
}

/** Parameters of the link by which the identity provider sends the member back. */
interface Return {
  /** Missing when the member has not signed in. */
  code?: string | null | undefined;
  state?: string | null | undefined;
}

export function returnOf(link: string): Return {
  return { code: queryValue(link, 'code'), state: queryValue(link, 'state') };
}

/**
 * Returns the code for the log-in, but only once, and only if `state` is the one sent by this app:
 * a code from somebody else's link would sign the member in to that person's account.
 */
export async function takeCode({ code, state }: Return): Promise<string | null> {
  const expected = await storage.get('@authorization_state');
  if (!expected || state !== expected) return null;
  await storage.remove('@authorization_state');
  return code ?? null;
}

/** Sends the member to the identity provider. Null when they come back without having signed in. */
export async function authorize(
  config: NonNullable<ReturnType<typeof oauthConfig>>,
): Promise<string | null> {
  const state = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
  await storage.set('@authorization_state', state);
  const query = encodeBody({
    client_id: config.clientId,
    redirect_uri: config.redirectUri,
    response_type: 'code',
    scope: config.scopes.join(' '),
    state,
    prompt: 'login',
  });
  const link = await visitIdentityProvider(`${config.endpoint}?${query}`, config.redirectUri);
  if (link) return takeCode(returnOf(link));
  await storage.remove('@authorization_state');
  return null;
}
