import { lessonById, productsById } from '@/database/filters';
import { useRows } from '@/database/useRows';
import { type LessonDetail, lessonDetailGenerator } from '@/records/lessonPage';
import { type ProductDetail, productDetailGenerator } from '@/records/productPage';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/**
 * A product as far as the device knows it, and again whenever an answer brings more of it. A screen
 * that shows one asks for it too: `actions.products.getProduct`.
 */
export function useProduct(idproduct: number | undefined): ProductDetail | null {
  const { rows } = useRows('product', productsById(idproduct === undefined ? [] : [idproduct]));
  const rules = useAppSelector((state) => selectLaunch(state).member.rules);
  return rows[0] ? productDetailGenerator(rows[0], rules) : null;
}

/** The same for a lesson: `actions.products.getLesson` asks for it. */
export function useLesson(idlesson: number | undefined): LessonDetail | null {
  const { rows } = useRows('lesson', lessonById(idlesson));
  return rows[0] ? lessonDetailGenerator(rows[0].page) : null;
}
