import type { en } from './en';

export type TextKey = keyof typeof en;

/** English is the type of every other language: a missing or unknown key does not compile. */
export type Dictionary = Record<TextKey, string>;
