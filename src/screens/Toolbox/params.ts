import type { FoundProduct } from '@/components/Learning/useListedProducts';
import type { RawCatalogueItem } from '@/records/catalogue';
import type { RawProductPage } from '@/records/productPage';

/** A product as the comparison page shows it above the table. */
export type Compared = Pick<RawCatalogueItem, 'idproduct'> & Partial<RawCatalogueItem>;

declare module '@/navigation/params' {
  interface RouteParams {
    /** `onChosen` gets the product found, instead of opening its page. */
    scan_product: { onChosen?: (product: FoundProduct) => void } | undefined;
    /** `compared`: the server's answer to `actions.products.compare`. */
    ToolboxProductComparatorDetails: {
      selectedProducts: readonly Compared[];
      compared: readonly RawProductPage[];
    };
  }
}
