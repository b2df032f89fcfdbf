import { range } from '@/utils/numbers';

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

/** The company's own words, and the choices of the ranking's filters. */
export type LanguageSettings = {
  /** What the company calls a shop: one, several, the member's own. */
  store: { sng?: string; plr?: string; pssf?: string };
  skillCategoryName?: string;
  week?: string;
  /** Always twelve, January first. */
  months: (string | undefined)[];
  /** This year and the ten before. */
  years: string[];
  evaluations: Record<`learning_evaluation_${1 | 2 | 3 | 4 | 5}`, string | undefined>;
};

/** Their texts' keys. */
export const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

const thisYear = new Date().getFullYear();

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
    week: texts.week,
    months: MONTHS.map((month) => texts[month]),
    years: range(thisYear, thisYear - 10, -1).map(String),
    evaluations: {
      learning_evaluation_1: texts.survey_evaluation_1,
      learning_evaluation_2: texts.survey_evaluation_2,
      learning_evaluation_3: texts.survey_evaluation_3,
      learning_evaluation_4: texts.survey_evaluation_4,
      learning_evaluation_5: texts.survey_evaluation_5,
    },
  };
}
