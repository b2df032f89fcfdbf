import { Linking } from 'react-native';

const SCHEMES = ['http', 'https', 'mailto', 'tel'];

/** What a browser or a phone reads or runs by itself, instead of handing it to an app. */
const NO_APP =
  /^(about|blob|content|data|file|filesystem|intent|jar|javascript|vbscript|view-source|ws|wss)$/;

/** "shop.example/offers" or "shop.example:8080", as people write a page's address. */
const BARE = /^([\p{L}\p{N}-]+\.)+[\p{L}\p{N}-]{2,}(:\d+)?([/?#]\S*)?$/u;

/** The address as cameras and browsers want it. */
export function wholeAddress(address: string | null | undefined): string {
  const given = address?.trim() ?? '';
  return BARE.test(given) ? `https://${given}` : given;
}

function schemeOf(address: string): string | undefined {
  return /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase();
}

/**
 * Opens an address that came from a server, a code or a member: web pages, also where "https://" was
 * left out, mails and calls. A feature that needs another scheme names it. Gives whether something
 * was opened.
 */
export async function openAddress(
  address: string | null | undefined,
  furtherSchemes: readonly string[] = [],
): Promise<boolean> {
  const wanted = wholeAddress(address);
  const scheme = schemeOf(wanted);
  if (!scheme || ![...SCHEMES, ...furtherSchemes].includes(scheme)) return false;
  return Linking.openURL(wanted).then(
    () => true,
    () => false,
  );
}

/** The same for a company's own app, which may be opened by a scheme that only it knows. */
export function openApp(address: string | null | undefined): Promise<boolean> {
  const scheme = schemeOf(address?.trim() ?? '');
  return openAddress(address, scheme && !NO_APP.test(scheme) ? [scheme] : []);
}
