export type OtherContentType = 'link' | 'file' | 'text';

/** A titled group of links, files and texts: the company's own, a product's or a collection's. */
export type RawOtherGroup = {
  group: string;
  features: { type: OtherContentType; feature: string; content: string }[];
};
