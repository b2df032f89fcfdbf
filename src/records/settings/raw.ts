/** A company's settings by key: "yes" and "no", colours without "#", addresses, numbers as text. */
export type RawSettings = Record<string, string>;
