import { HOST } from '../pictures/addresses.ts';

const RETURN_PATH = 'oauthredirect';
const PHONES = `quorvel://${RETURN_PATH}`;

/**
 * Sign-in page of a company with single sign-on. Afterwards, a browser returns to the web app's
 * origin and a phone to the app's own scheme.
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

/** The return address with the identity provider's answer. */
export function returnUrl(address: string, answer: Record<string, string>): string {
  return `${address}${address.includes('?') ? '&' : '?'}${new URLSearchParams(answer)}`;
}
