import { type Loose, list } from '@/records/values';

export type OtherContentType = 'link' | 'file' | 'text';

/** A titled group of links, files and texts: the company's own, a product's or a collection's. */
export type RawOtherGroup = {
  group: string;
  features: { type: OtherContentType; feature: string; content: string }[];
};

type OtherGroup = {
  title: string;
  contents: { type: OtherContentType; title: string; content: string }[];
};

function otherGenerator(raw: Loose<RawOtherGroup>): OtherGroup | null {
  if (!raw) return null;
  return {
    title: raw.group,
    contents: list(raw.features).map(({ type, feature, content }) => ({
      type,
      title: feature,
      content,
    })),
  };
}

export function othersGenerator(raw: Loose<RawOtherGroup[]>): OtherGroup[] {
  return list(list(raw).map(otherGenerator));
}
