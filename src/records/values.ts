/** How the server writes the two kinds of switch. They stay texts in wire types. */
export type YesNo = 'yes' | 'no';
export type OnOff = 'on' | 'off';

/**
 * A server record as a mapper must expect it: single values are as the contract says, but any
 * list or nested record may be missing, null or hold nulls.
 */
export type Loose<T> = T extends readonly (infer Entry)[]
  ? readonly Loose<Entry>[] | null | undefined
  : T extends object
    ? { readonly [Key in keyof T]: Loose<T[Key]> } | null | undefined
    : T;

/** The record itself, or an empty one to read from when the server sent none. */
export function record<T extends object>(value: T | null | undefined): T {
  return value ?? ({} as T);
}

/** The entries that are there; none when the server sent no list. */
export function list<T>(value: readonly T[] | null | undefined): NonNullable<T>[] {
  if (!Array.isArray(value)) return [];
  return value.filter((entry) => entry !== null && entry !== undefined && entry !== false);
}

/** The value as text: the server sometimes sends texts of digits as numbers. */
export const textOf = (value: unknown) => String(value ?? '');

export function isYes(value: unknown): boolean {
  return value === 'yes';
}

export function isOn(value: unknown): boolean {
  return value === 'on';
}

/** A setting's colour; null if empty. Three digits become six, so that colours can be compared. */
export function hexColor(value: unknown): string | null {
  if (!value) return null;
  const digits = String(value);
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`;
}

/** A brand's or category's colour. Null without six characters: then the theme's is used. */
export function colorGenerator(value: unknown): string | null {
  const text = String(value ?? '');
  return text.length === 6 ? `#${text}` : null;
}
