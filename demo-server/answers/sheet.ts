import type { RawOtherGroup } from '../../src/records/others.ts';
import type { RawDatasheetGroup } from '../../src/records/productPage.ts';
import { paper, shop } from '../pictures/addresses.ts';
import type { Company, Product } from '../world/types.ts';

/** The last group of every data sheet. */
const service = ({ name, ean }: Product): RawDatasheetGroup => {
  const rows = {
    'In the box': `${name}<br />Quick start guide<br />Guarantee card`,
    Guarantee: 'Two years, repairs included',
    'Spare parts': 'Kept for seven years',
    'Article number': ean,
  };
  return {
    idgroup: 1,
    group: 'Service',
    features: Object.entries(rows).map(([feature, value], index) => ({
      idfeature: index + 1,
      feature,
      value,
    })),
  };
};

export const datasheet = (product: Product): RawDatasheetGroup[] =>
  product.sheet.groups.length ? [...product.sheet.groups, service(product)] : [];

/** Markdown: the description, and the first feature of each group. */
export function longDescription({ description, sheet }: Product): string {
  const figures = sheet.groups.flatMap(({ features }) => features.slice(0, 1));
  const lines = figures.map(({ feature, value }) => `- **${feature}:** ${value.split('<')[0]}`);
  return [description, lines.join('\n')].filter(Boolean).join('\n\n');
}

const memo = (about: string) => ({
  type: 'file' as const,
  feature: 'To keep in your pocket',
  content: paper('memo', about),
});

/** Links, files and texts about a product or skill. */
export function documents({ store }: Company, product: Product): RawOtherGroup[] {
  const { idproduct, name, price, sheet } = product;
  if (price === null) {
    return [{ group: 'On one page', features: [memo(name)] }];
  }
  if (!sheet.groups.length) return [];
  return [
    {
      group: 'For the customer',
      features: [
        {
          type: 'link',
          feature: `${name} in the online shop`,
          content: shop(store.code_store, idproduct),
        },
        { type: 'file', feature: 'Quick start guide', content: paper('guide', name) },
      ],
    },
    {
      group: 'For the team',
      features: [
        {
          type: 'text',
          feature: 'Three sentences that sell it',
          content: `<ol><li>“What do you use today?”</li><li>“Take it into your hands.” Then wait.</li>
<li>“It is guaranteed for <strong>two years</strong>, and we repair it here.”</li></ol>`,
        },
      ],
    },
  ];
}

export const collectionDocuments = (title: string): RawOtherGroup[] => [
  {
    group: 'For your shop',
    features: [
      memo(title),
      {
        type: 'text',
        feature: 'Where to put it',
        content: '<p>On the table at the entrance, with <em>everything switched on</em>.</p>',
      },
    ],
  },
];
