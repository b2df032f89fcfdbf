import { ROUTES } from '@/constants/routes';
import { getCatalogue } from '@/database/catalogueLookups';
import { getLesson, getProduct, getProductWithIDLesson } from '@/database/lookups';
import type { RawCatalogueItem } from '@/records/catalogue';
import type { RawLessonPage, RawLessonStep } from '@/records/lessonPage';
import { list } from '@/records/values';
import { videoGenerator } from '@/records/video';
import { actions } from '@/state/domains';
import type { ParamsOf } from '../params';
import { toCollection } from './catalogue';
import { ensureFound, type OpenContext } from './useOpen';

const { DETAILS, COMMENTS, QUIZ, VIDEO } = ROUTES.APP.LEARNING;

/** What a card, a banner or a message knows of a lesson or a product: at least one of the ids. */
interface KnownLesson {
  idlesson?: number | undefined;
  /** Only the first product is used. Its known fields are shown until the page has loaded. */
  products?: readonly Partial<RawCatalogueItem>[] | null | undefined;
}

/** A product that isn't stored is requested first, so that no page opens if it is gone. */
async function findProduct({ ask }: OpenContext, idproduct: number) {
  const request = actions.products.getProduct({ idproducts: idproduct, with_lesson: true });
  return (await getProduct(idproduct)) ?? ensureFound(list((await ask(request)).response)[0]);
}

async function askLesson({ ask }: OpenContext, idlesson: number): Promise<RawLessonPage> {
  return ensureFound(list((await ask(actions.products.getLesson({ idlesson }))).response)[0]);
}

type StepOf<Type> = Extract<RawLessonStep, { type: Type }>;

function stepOf<Type extends RawLessonStep['type']>(page: RawLessonPage | null, type: Type) {
  return list(page?.steps).find((step): step is StepOf<Type> => step.type === type);
}

/** Asks the server if the stored lesson has no quiz: it may have been added since. */
async function findQuiz(context: OpenContext, idlesson: number) {
  const known = stepOf(await getLesson(idlesson), 'QUIZZ');
  return known ?? stepOf(await askLesson(context, idlesson), 'QUIZZ');
}

/**
 * Opens the page of a product with its lesson, or of a lesson alone. Returns the ids for the
 * analytics.
 */
export async function openPage(
  context: OpenContext,
  { idlesson, products }: KnownLesson,
  fullScreen = false,
) {
  const [card] = list(products);
  const product = card?.idproduct
    ? await findProduct(context, card.idproduct)
    : await getProductWithIDLesson(ensureFound(idlesson));
  if (!product && !(await getLesson(idlesson))) await askLesson(context, ensureFound(idlesson));
  const idproduct = product?.idproduct;
  context.go(DETAILS, { idproduct, idlesson, product: card, fullScreen });
  return { id_product: idproduct, id_lesson: idlesson ?? list(product?.product?.idlesson)[0] };
}

export async function toProduct(context: OpenContext, known: KnownLesson) {
  const ids = await openPage(context, known);
  context.log('lesson_view', { id_menu: 'lesson_view', ...ids });
}

/** The collection that a lesson belongs to, if there is one. */
export async function collectionOf(idlesson: number | undefined) {
  const catalogue = await getCatalogue('collections');
  return list(catalogue?.collections).find(({ lesson }) => lesson && lesson.idlesson === idlesson);
}

/** Opens the collection that the lesson belongs to, or else the lesson's product. */
export async function toLesson(context: OpenContext, known: KnownLesson) {
  const its = await collectionOf(known.idlesson);
  return its ? toCollection(context, its) : toProduct(context, known);
}

/** Opens the lesson's page, with the video in full screen. */
export async function toLessonVideo(context: OpenContext, known: KnownLesson) {
  const { id_lesson } = await openPage(context, known, true);
  const video = stepOf(await getLesson(id_lesson), 'VIDEO');
  context.log('lesson_video_view', { id_lesson, id_video: video?.idvideo });
}

/** Opens a video that belongs to no lesson. Closing it returns to the current page. */
export async function toVideo(context: OpenContext, known: number | undefined) {
  const idvideo = ensureFound(known);
  // Each request counts as a view: pass the answer on, so that the page needs no other.
  const { response } = await context.ask(actions.products.getVideo({ idvideo }));
  context.go(VIDEO, { idvideo, video: videoGenerator(ensureFound(response)) });
  context.log('lesson_video_view_show', {});
  context.log('video_view_show', { idvideo });
}

/** Opens a quiz by its own id, or by that of its lesson. */
export async function toQuiz(context: OpenContext, known: ParamsOf<typeof QUIZ.RULES>) {
  const { idlesson } = known;
  const idquizz =
    known.idquizz || ensureFound(await findQuiz(context, ensureFound(idlesson))).idquizz;
  context.go(QUIZ.RULES, { ...known, idquizz });
}

/**
 * Opens the quiz of the lesson that a message is about, or the lesson if it has none. The quiz is
 * requested first, as it may be gone: its page would be empty.
 */
export async function toLessonQuiz(context: OpenContext, idlesson: number) {
  const quiz = await findQuiz(context, idlesson);
  if (!quiz) {
    await openPage(context, { idlesson });
    return;
  }
  const { idquizz } = quiz;
  const { response: page } = await context.ask(actions.products.getQuiz({ idquizz }));
  context.go(QUIZ.RULES, { idlesson, idquizz, page });
}

/** Opens the reviews of a product or a collection. */
export async function toReviews(context: OpenContext, about: ParamsOf<typeof COMMENTS>) {
  if ('idproduct' in about) await findProduct(context, about.idproduct);
  context.go(COMMENTS, about);
}
