import { lessonById, productsById } from '@/database/filters';
import { useRows } from '@/database/useRows';
import { type LessonDetail, lessonDetailGenerator } from '@/records/lessonPage';
import { type ProductDetail, productDetailGenerator } from '@/records/productPage';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/**
 * The stored product, updated whenever an answer brings more of it. Screens must also request it
 * with `actions.products.getProduct`.
 */
export function useProduct(idproduct: number | undefined): ProductDetail | null {
  const { rows } = useRows('product', productsById(idproduct === undefined ? [] : [idproduct]));
  const rules = useAppSelector((state) => selectLaunch(state).member.rules);
  return rows[0] ? productDetailGenerator(rows[0], rules) : null;
}

/** The stored lesson. Screens must also request it with `actions.products.getLesson`. */
export function useLesson(idlesson: number | undefined): LessonDetail | null {
  const { rows } = useRows('lesson', lessonById(idlesson));
  return rows[0] ? lessonDetailGenerator(rows[0].page) : null;
}
