import { pairsOf } from '@/components/Learning/rows';
import type { Promotion, PromotionProduct } from '@/records/promo';

type Group = Promotion['groups'][number];

/** A line of the page: the title of a promotion, that of a group, or two products. */
export type PromoRow = { key: string } & (
  | { promotion: Promotion }
  | { group: Group }
  | { products: PromotionProduct[] }
);

export function promoRows(promotions: readonly Promotion[]): PromoRow[] {
  return promotions.flatMap((promotion) => [
    { key: `${promotion.id}`, promotion },
    ...promotion.groups.flatMap((group, at) => {
      const key = `${promotion.id} ${at}`;
      const pairs = pairsOf(group.products);
      return [
        ...(group.title ? [{ key, group }] : []),
        ...pairs.map((products, row) => ({ key: `${key} ${row}`, products })),
      ];
    }),
  ]);
}
