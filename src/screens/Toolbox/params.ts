import type { FoundProduct } from '@/components/Learning/useListed';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `onChosen`: takes the product that is found, in the place of its page. */
    scan_product: { onChosen?: (product: FoundProduct) => void } | undefined;
  }
}
