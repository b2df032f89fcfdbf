import { Linking } from 'react-native';

const SCHEMES = ['http', 'https', 'mailto', 'tel'];

/**
 * Opens an address that came from a server, a code or a member: web pages, mails and calls. A
 * feature that needs another scheme names it. Gives whether something was opened.
 */
export async function openAddress(
  address: string | null | undefined,
  furtherSchemes: readonly string[] = [],
): Promise<boolean> {
  const wanted = address?.trim() ?? '';
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(wanted)?.[1]?.toLowerCase();
  if (!scheme || ![...SCHEMES, ...furtherSchemes].includes(scheme)) return false;
  return Linking.openURL(wanted).then(
    () => true,
    () => false,
  );
}
