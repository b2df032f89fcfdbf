export type RawLanguage = {
  idlanguage: number;
  name: string;
  locale: string;
  flag: string;
  /** Marks the company's own language. */
  default?: 'on';
};

/** The company's texts by key. They replace the built-in ones whole, unless there are none. */
export type RawDictionary = Record<string, string>;
