import { decodeHTMLStrict } from 'entities';

/**
 * Replaces HTML character references by their characters; leaves anything but a text as it is.
 * Only references that end in a semicolon count: an address such as `?id=1&copy=2` stays whole.
 */
export function decodeHtml<T>(value: T): T {
  return (typeof value === 'string' ? decodeHTMLStrict(value) : value) as T;
}
