import { ROUTES } from '@/constants/routes';
import { collectionOf, getProductCategories } from '@/database/catalogueLookups';
import { getProduct } from '@/database/lookups';
import { go } from '@/navigation/navigate';
import type { RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';

const { DETAILS, DETAILSCOLLECTION, COMMENTS, QUIZ } = ROUTES.APP.LEARNING;

/** What a tile or a banner knows of the lesson that it leads to. */
interface TappedLesson {
  idlesson?: number | undefined;
  products?: readonly { idproduct: number }[] | undefined;
}

export function openCollection(dataCollection: RawCollection) {
  go(DETAILSCOLLECTION, { dataCollection });
}

async function openProduct({ idlesson, products }: TappedLesson, more?: object) {
  const idproduct = list(products)[0]?.idproduct;
  const stored = await getProduct(idproduct);
  go(DETAILS, {
    product: stored?.product ?? undefined,
    idproduct,
    idlesson,
    ...more,
  });
}

/** Opens the collection that the lesson belongs to, or else its product. */
export async function openLesson(lesson: TappedLesson) {
  const categories = await getProductCategories();
  if (!categories.length) return;
  const collection = collectionOf(categories, lesson.idlesson);
  if (collection) openCollection(collection);
  else await openProduct(lesson);
}

export function openLessonVideo(lesson: TappedLesson) {
  return openProduct(lesson, { fullScreen: true });
}

export function openLessonQuiz({ idlesson }: TappedLesson) {
  go(QUIZ.RULES, { idlesson });
}

export function openComments(idproduct: number) {
  go(COMMENTS, { idproduct });
}
