import { useBackOnline } from '@/components/common/useBackOnline';
import { productsById } from '@/database/filters';
import type { ProductModel } from '@/database/schema';
import { useRows } from '@/database/useRows';
import type { ParamsOf } from '@/navigation/params';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { orCached, usePages } from '@/state/usePages';
import { useMount } from '@/utils/useMount';

/** What the cards show of a product. */
const toItem = ({
  idproduct,
  product,
  brand,
}: Pick<ProductModel, 'idproduct' | 'product' | 'brand'>) => ({
  idproduct,
  name: product?.name ?? '',
  picture: product?.picture ?? '',
  brand: typeof brand === 'string' ? brand : brand?.brand,
  lessons: list(product?.idlesson).map((idlesson) => ({ idlesson })),
});
export type SelectedProduct = ReturnType<typeof toItem>;

/**
 * The products of a selection, from the device until the server has answered. On the member's own
 * list, a product disappears when its last lesson is removed.
 */
export function useSelection({ pinned, data }: ParamsOf<'home_section_products'>['selection']) {
  const { isPinned } = useLessonMarks();
  // Several lessons of one product may be on the list.
  const idproducts = [...new Set(data.idproducts)];
  const { rows } = useRows('product', productsById(idproducts));
  // The cards keep their places when the answer arrives.
  const inOrder = <Row extends { idproduct: number }>(found: readonly Row[]) =>
    idproducts.flatMap((id) => found.find(({ idproduct }) => idproduct === id) ?? []);
  const pages = usePages(
    actions.products.getProduct,
    ({ response }) => inOrder(list(response)).map(toItem),
    { keyOf: ({ idproduct }) => idproduct },
  );
  const found = orCached(pages, inOrder(rows).map(toItem));
  const load = () => found.load({ idproducts, with_lesson: true });
  useMount(() => {
    // Lessons need not have products.
    if (idproducts.length > 0) void load();
  });
  useBackOnline(() => found.fault && load());

  /** The product's lessons that are on the member's list. */
  const pinnedLessons = ({ lessons }: SelectedProduct) =>
    lessons.map(({ idlesson }) => idlesson).filter(isPinned);
  const items = pinned ? found.items.filter((item) => pinnedLessons(item).length) : found.items;
  const fault = items.length > 0 ? null : found.fault;
  return { products: { ...found, items, fault, isWhole: true }, pinnedLessons };
}
