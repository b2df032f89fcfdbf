/**
 * Removes what the phones' engine lacks (Hermes of React Native 0.88), so that code which needs it
 * fails here too.
 */

const missing: [holder: object, names: string][] = [
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [RegExp, 'escape'],
  [Uint8Array, 'fromBase64'],
  [Intl, 'DisplayNames ListFormat Locale PluralRules RelativeTimeFormat Segmenter'],
];
for (const [holder, names] of missing) {
  for (const name of names.split(' ')) Reflect.deleteProperty(holder, name);
}

/** The date formats that Hermes can parse. Dates with slashes, for instance, are invalid. */
const READABLE = /^([+-]?\d{4,6}-\d\d|\d{4}$|[A-Z][a-z]{2},? )/;
const { parse } = Date;
const parseReadable = (text: string) => (READABLE.test(text) ? parse(text) : Number.NaN);

globalThis.Date = new Proxy(Date, {
  construct(target, args, self) {
    const [first] = args;
    const isText = args.length === 1 && typeof first === 'string';
    return Reflect.construct(target, isText ? [parseReadable(first)] : args, self);
  },
  get: (target, name) => (name === 'parse' ? parseReadable : Reflect.get(target, name)),
});
