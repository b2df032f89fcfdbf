/*
 * Describes the fields of a request body and converts what was sent into typed values. A field
 * pairs a reader with the words for its error message, and small wrappers turn one field into
 * another that also accepts less. `readBody` runs a route's fields over the body and throws a
 * malformed refusal at the first problem, so a route's function only sees converted values.
 */
import { parseISO } from 'date-fns/parseISO';
import { malformed } from './refusal.ts';

/** Checks and converts one field of a request body. `read` returns undefined for a wrong value. */
export type Field<T> = {
  /**
   * Completes the sentence 'Field "…" must be …' in `readBody`.
   */
  wants: string;
  read: (value: unknown) => T | undefined;
  optional?: boolean;
};
export type Fields = Record<string, Field<unknown>>;
export type Body<F extends Fields> = {
  [Name in keyof F]: F[Name] extends Field<infer T> ? T : never;
};

export const text: Field<string> = {
  wants: 'a text',
  read: (value) => (typeof value === 'string' ? value : undefined),
};

export const nonEmpty: Field<string> = {
  wants: 'a text that is not empty',
  read: (value) => (typeof value === 'string' && value.trim() !== '' ? value : undefined),
};

export const integer: Field<number> = {
  wants: 'a whole number',
  // Only digits in a string count: "12" gives 12, while the number 12, "-1", "1.5" and an empty
  // text are wrong.
  read: (value) => (typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : undefined),
};

/** A date, with or without a time. */
export const date: Field<number> = {
  wants: 'a date',
  read: (value) => {
    // The result is in milliseconds since 1970. An unreadable text gives an invalid date, whose
    // time is NaN.
    const at = typeof value === 'string' ? parseISO(value).getTime() : Number.NaN;
    return Number.isNaN(at) ? undefined : at;
  },
};

export const integers: Field<number[]> = {
  wants: 'a list of whole numbers, or nothing',
  read: (value) => {
    if (value === '') return [];
    // One wrong entry spoils the whole list: ["1", "x"] becomes [1, undefined] and is rejected. A
    // value that is no list takes the same way out.
    const list = Array.isArray(value) ? value.map(integer.read) : [undefined];
    return list.includes(undefined) ? undefined : (list as number[]);
  },
};

/** One number, or several. */
export const integerOrList: Field<number[]> = {
  wants: 'a whole number, or a list of them',
  read: (value) => {
    // "7" gives [7]. An empty text is no integer, so it reaches `integers` and gives [].
    const single = integer.read(value);
    return single === undefined ? integers.read(value) : [single];
  },
};

export const texts: Field<string[]> = {
  wants: 'a list of texts',
  read: (value) =>
    Array.isArray(value) && value.every((entry) => typeof entry === 'string') ? value : undefined,
};

export function oneOf<const T extends string>(...values: T[]): Field<T> {
  return {
    wants: `one of ${values.map((value) => `"${value}"`).join(', ')}`,
    read: (value) => values.find((known) => known === value),
  };
}

/** The field may be missing. */
export const optional = <T>(field: Field<T>): Field<T | undefined> => ({
  ...field,
  optional: true,
});

/** The field may be sent empty, as the app does for what it doesn't know. */
export const orEmpty = <T>(field: Field<T>): Field<T | null> => ({
  wants: `${field.wants}, or nothing`,
  // Null means "sent empty" and passes `readBody`, where undefined would be an error. The result
  // doesn't carry over `optional`, so that wrapper has to be the outer one.
  read: (value) => (value === '' ? null : field.read(value)),
});

export function readBody<F extends Fields>(fields: F, sent: Record<string, unknown>): Body<F> {
  // Names that no field declares are refused too, before any value is read.
  const unknown = Object.keys(sent).find((name) => !Object.hasOwn(fields, name));
  if (unknown !== undefined) throw malformed(`Unknown field "${unknown}"`);
  const entries = Object.entries(fields).map(([name, field]) => {
    if (!Object.hasOwn(sent, name)) {
      if (field.optional) return [name, undefined];
      throw malformed(`Missing field "${name}"`);
    }
    const value = field.read(sent[name]);
    if (value === undefined) throw malformed(`Field "${name}" must be ${field.wants}`);
    return [name, value];
  });
  return Object.fromEntries(entries) as Body<F>;
}
