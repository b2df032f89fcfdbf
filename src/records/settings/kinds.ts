import { hexColor, isYes } from '@/records/values';

/** One field of the settings: the key under which companies send it, and how it is read. */
export type Setting<Value, Key extends string = string> = {
  key: Key;
  read: (value: unknown) => Value;
};

type Kind<Value> = <Key extends string>(key: Key) => Setting<Value, Key>;

function asSent(value: unknown): string | undefined {
  return value ? String(value) : undefined;
}

/** A CSS colour, or null: then the screen uses the theme's. */
export const color: Kind<string | null> = (key) => ({ key, read: hexColor });

/** For colours that only work together: a missing one becomes the built-in one. */
export const colorOr = <Key extends string>(key: Key, fallback: string): Setting<string, Key> => ({
  key,
  read: (value) => hexColor(value) ?? fallback,
});

/** True for "yes" alone. */
export const flag: Kind<boolean> = (key) => ({ key, read: isYes });

export const text: Kind<string | undefined> = (key) => ({ key, read: asSent });

/** The address of a picture. */
export const picture: Kind<string | undefined> = (key) => ({ key, read: asSent });

export const number: Kind<number | undefined> = (key) => ({
  key,
  read: (value) => {
    const amount = Number.parseFloat(String(value));
    return Number.isNaN(amount) ? undefined : amount;
  },
});

/** A value that is the same for every company. */
export const constant = <Value>(value: Value): Setting<Value, never> => ({
  key: undefined as never,
  read: () => value,
});
