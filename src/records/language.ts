export type RawLanguage = {
  idlanguage: number;
  name: string;
  locale: string;
  flag: string;
  /** Marks the company's own language. */
  default?: 'on';
};

/** The company's texts by key. Missing ones are replaced by ours. */
export type RawDictionary = Record<string, string>;

/** The company's own names for things. */
type LanguageSettings = {
  /** What the company calls a shop: one, several, the member's own. */
  store: { sng?: string; plr?: string; pssf?: string };
  skillCategoryName?: string;
};

export function languageSettingsGenerator(
  raw: Partial<RawDictionary> | null | undefined,
): LanguageSettings {
  const texts = raw ?? {};
  return {
    store: {
      sng: texts.ens_storename_txt_sng,
      plr: texts.ens_storename_txt_plr,
      pssf: texts.ens_storename_txt_pssf,
    },
    skillCategoryName: texts.ens_skills_txt,
  };
}
