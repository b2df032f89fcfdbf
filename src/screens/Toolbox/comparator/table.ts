/*
 * Merges two technical sheets into sections of features with two texts each. `compare` walks
 * through one sheet and has `textOf` look up both texts by section and feature id, so the other
 * sheet may have gaps or another order.
 */
import type { ProductDetail } from '@/records/productPage';
import { formatNewLine } from '@/utils/text';

type Sheet = Pick<ProductDetail, 'informations'> | undefined;

export interface ComparedFeature {
  id: number;
  name: string;
  /** The values of the first and the second product. */
  values: readonly [string, string];
  differs: boolean;
}

interface ComparedSection {
  id: number;
  title: string;
  features: ComparedFeature[];
}

const NONE = '-';

function textOf(sheet: Sheet, section: number, feature: number): string {
  const features = sheet?.informations.find(({ id }) => id === section)?.features;
  const content = features?.find(({ id }) => id === feature)?.content;
  // Missing, empty and blank contents all become the dash, so two of them count as equal.
  return formatNewLine(content ?? '').trim() || NONE;
}

/** Compares two technical sheets. The second one decides which features are listed. */
export function compare(one: Sheet, two: Sheet): ComparedSection[] {
  // Without a second sheet the first provides the list; without either, the result is empty.
  return ((two ?? one)?.informations ?? []).map(({ id: section, title, features }) => ({
    id: section,
    title,
    features: features.map(({ id, name }) => {
      const values = [textOf(one, section, id), textOf(two, section, id)] as const;
      return { id, name, values, differs: values[0] !== values[1] };
    }),
  }));
}
