import { type Loose, list } from '@/records/values';

export type OtherContentType = 'link' | 'file' | 'text';

/** A titled group of links, files and texts: the company's own, a product's or a collection's. */
export type RawOtherGroup = {
  group: string;
  features: { type: OtherContentType; feature: string; content: string }[];
};

export type DocumentGroup = {
  title: string;
  features: { name: string; content: string; type: OtherContentType }[];
};

export function othersGenerator(raw: Loose<RawOtherGroup[]>): DocumentGroup[] {
  return list(raw).map(({ group, features }) => ({
    title: group,
    features: list(features).map(({ feature, content, type }) => ({
      name: feature,
      content: content ?? '',
      type,
    })),
  }));
}
