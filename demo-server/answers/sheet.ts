import type { RawOtherGroup } from '../../src/records/others.ts';
import type { RawDatasheetGroup } from '../../src/records/productPage.ts';
import { paper } from '../pictures/addresses.ts';
import type { Company, Product } from '../world/types.ts';
import { brandNames } from './products.ts';

/** The technical sheet. Products of one category have the same groups and features. */
export function datasheet(company: Company, product: Product): RawDatasheetGroup[] {
  if (product.price === null) return [];
  const group = (idgroup: number, title: string, rows: Record<string, string>) => ({
    idgroup,
    group: title,
    features: Object.entries(rows).map(([feature, value], index) => ({
      idfeature: idgroup * 100 + index,
      feature,
      value,
    })),
  });
  return [
    group(1, 'General', {
      Brand: brandOf(company, product),
      'Article number': product.ean,
      'In the box': `${product.name}<br />Quick start guide<br />Guarantee card`,
    }),
    group(2, 'Service', {
      Guarantee: 'Two years',
      Repairs: 'In all our workshops',
      'Spare parts': 'Kept for seven years',
    }),
  ];
}

const brandOf = (company: Company, product: Product) => brandNames(company)(product) || 'None';

export function productDocuments({ store }: Company, { name, price }: Product): RawOtherGroup[] {
  if (price === null) return [];
  return [
    {
      group: 'For the customer',
      features: [
        { type: 'link', feature: 'See it in the online shop', content: store.url },
        { type: 'file', feature: 'Quick start guide', content: paper('guide') },
      ],
    },
    {
      group: 'For the team',
      features: [
        {
          type: 'text',
          feature: 'Three sentences that sell it',
          content: `<ul><li>Ask what they use today.</li><li>Put the <strong>${name}</strong> into their hands.</li><li>Name the guarantee last.</li></ul>`,
        },
      ],
    },
  ];
}
