import type { FoundProduct } from '@/components/Learning/useListedProducts';
import type { RawCatalogueItem } from '@/records/catalogue';
import type { RawProductPage } from '@/records/productPage';

/** What the page of the comparison shows of a product before it looks into the answer. */
export type Compared = Pick<RawCatalogueItem, 'idproduct'> & Partial<RawCatalogueItem>;

declare module '@/navigation/params' {
  interface RouteParams {
    /** `onChosen`: takes the product that is found, in the place of its page. */
    scan_product: { onChosen?: (product: FoundProduct) => void } | undefined;
    /** `compared`: the server's answer to `actions.products.compare`. */
    ToolboxProductComparatorDetails: {
      selectedProducts: readonly Compared[];
      compared: readonly RawProductPage[];
    };
  }
}
