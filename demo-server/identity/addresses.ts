import { HOST } from '../pictures/addresses.ts';

const RETURN_PATH = 'oauthredirect';
const PHONES = `quorvel://${RETURN_PATH}`;

/**
 * Where a company with single sign-on sends its members. Afterwards a web page comes back to its own
 * origin, a phone to the app's own scheme.
 */
export function authorizationAddress(origin: string | undefined): string {
  const query = new URLSearchParams({
    client_id: 'quorvel',
    redirect_uri: origin ? `${origin}/${RETURN_PATH}` : PHONES,
    scope: 'openid,profile',
  });
  return `${HOST}/identity/authorize?${query}`;
}

export function mayReturnTo(address: string): boolean {
  if (address === PHONES) return true;
  const url = URL.parse(address);
  return /^https?:$/.test(url?.protocol ?? '') && url?.pathname === `/${RETURN_PATH}`;
}

/** The return address with what the identity provider has to say. */
export function returnUrl(address: string, answer: Record<string, string>): string {
  return `${address}${address.includes('?') ? '&' : '?'}${new URLSearchParams(answer)}`;
}
