import type { en } from './en';

export type TextKey = keyof typeof en;

/** How the keys that begin with `Start` go on. */
export type KeyAfter<Start extends string> = {
  [Key in TextKey]: Key extends `${Start}${infer Rest}` ? Rest : never;
}[TextKey];

/** English is the type of every other language: a missing or unknown key does not compile. */
export type Dictionary = Record<TextKey, string>;
