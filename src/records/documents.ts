import type { Answer } from '@/records/answer';
import type { YesNo } from '@/records/values';

/** The company's terms of use and charter: addresses of two PDF files. */
export type RawTerms = { cgu: string; charte: string; accept: YesNo };

/** The rules or the questions and answers, by category; contents are HTML. */
export type RawDocumentation = {
  categories: {
    idcategory: number;
    name: string;
    contents: { title: string; content: string }[];
  }[];
};

export type DocumentationAnswer = Answer<RawDocumentation>;
