import { Linking } from 'react-native';

const SCHEMES = ['http', 'https', 'mailto', 'tel'];

/** Schemes that browsers and phones handle themselves, instead of opening an app. */
const NO_APP =
  /^(about|blob|content|data|file|filesystem|intent|jar|javascript|vbscript|view-source|ws|wss)$/;

/** A web address without a scheme: "shop.example/offers" or "shop.example:8080". */
const BARE = /^([\p{L}\p{N}-]+\.)+[\p{L}\p{N}-]{2,}(:\d+)?([/?#]\S*)?$/u;

/** Adds "https://" if the scheme is missing. Servers also write 0 or false for "no address". */
export function wholeAddress(address: string | null | undefined): string {
  const given = String(address || '').trim();
  return BARE.test(given) ? `https://${given}` : given;
}

function schemeOf(address: string): string | undefined {
  return /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase();
}

/**
 * Opens a web page, mail or phone call from an untrusted address; "https://" may be missing.
 * `furtherSchemes` allows others. Returns whether something was opened.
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

/** Opens a company's own app, which may have any scheme but those in `NO_APP`. */
export function openApp(address: string | null | undefined): Promise<boolean> {
  const scheme = schemeOf(wholeAddress(address));
  return openAddress(address, scheme && !NO_APP.test(scheme) ? [scheme] : []);
}
