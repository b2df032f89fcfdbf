import { useBackOnline } from '@/components/common/useBackOnline';
import type { ParamsOf } from '@/navigation/params';
import type { RawProductPage } from '@/records/productPage';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { usePages } from '@/state/usePages';
import { useMount } from '@/utils/useMount';

/** What the cards show of a product. */
const toItem = ({ idproduct, product, brand }: RawProductPage) => ({
  idproduct,
  name: product.name,
  picture: product.picture,
  brand: brand?.brand,
  lessons: list(product.idlesson).map((idlesson) => ({ idlesson })),
});
export type SelectedProduct = ReturnType<typeof toItem>;

/** The products of a selection. Those of the member's own list go when their lesson leaves it. */
export function useSelection({ pinned, data }: ParamsOf<'home_section_products'>['selection']) {
  const { isPinned } = useLessonMarks();
  const found = usePages(
    actions.products.getProduct,
    ({ response }) => list(response).map(toItem),
    ({ idproduct }) => idproduct,
  );
  const { idproducts } = data;
  const load = () => found.load({ idproducts, with_lesson: true });
  useMount(() => {
    // Lessons need not have products.
    if (idproducts.length > 0) void load();
  });
  useBackOnline(() => found.fault && load());

  /** The lesson by which a product is on the member's list. */
  const pinnedLesson = ({ lessons }: SelectedProduct) =>
    lessons.find(({ idlesson }) => isPinned(idlesson))?.idlesson;
  const items = pinned ? found.items.filter((item) => pinnedLesson(item)) : found.items;
  return { products: { ...found, items, isWhole: true }, pinnedLesson };
}
