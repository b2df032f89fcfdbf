/**
 * Makes this engine as poor as the phones' own, Hermes of React Native 0.88: what needs more has to
 * fail here too.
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

/** The dates that it can read. One with slashes, for instance, is none. */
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
