import type { Answer } from '@/records/answer';
import type { RawStore } from '@/records/store';
import { type Loose, list, record, type YesNo } from '@/records/values';

/** What a member accepts: the terms of use, and the privacy charter. */
export type Terms = 'cgu' | 'charte';

export const termsTitles = {
  cgu: 'profile_settings_card_condition',
  charte: 'profile_settings_card_charte',
} as const;

/** The addresses of the two PDF files. */
export type RawTerms = { cgu: string; charte: string; accept: YesNo };

/** The rules or the FAQ, by category; contents are HTML. */
export type RawDocumentation = {
  categories: {
    idcategory: number;
    name: string;
    contents: { title: string; content: string }[];
  }[];
};

export type DocumentationAnswer = Answer<RawDocumentation>;

type DocumentLinks = {
  /** The server's ids of the rules and the FAQ. */
  rules: number;
  faq: number;
  cgu: string;
  charte: string;
};

export function documentsGenerator(
  rawStore: Loose<RawStore>,
  rawTerms: Loose<RawTerms>,
): DocumentLinks {
  const store = record(rawStore);
  const terms = record(rawTerms);
  return {
    rules: store.iddocumentation_rules,
    faq: store.iddocumentation_faq,
    cgu: terms.cgu,
    charte: terms.charte,
  };
}

export type DocumentCategory = {
  id: number;
  title: string;
  content: RawDocumentation['categories'][number]['contents'];
};

export function documentationGenerator(raw: Loose<RawDocumentation>): DocumentCategory[] {
  return list(raw?.categories).map(({ idcategory, name, contents }) => ({
    id: idcategory,
    title: name,
    content: list(contents),
  }));
}
