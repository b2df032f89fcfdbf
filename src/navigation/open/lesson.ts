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
import { found, type Steps } from './useOpen';

const { DETAILS, COMMENTS, QUIZ, VIDEO } = ROUTES.APP.LEARNING;

/** What a card, a banner or a message knows of a lesson or a product: at least one of the ids. */
interface KnownLesson {
  idlesson?: number | undefined;
  /** The first one counts. What else is known of it shows until the page's own answers are in. */
  products?: readonly Partial<RawCatalogueItem>[] | null | undefined;
}

/** A product that the device doesn't know is asked for: the page of one that is gone stays shut. */
async function findProduct({ ask }: Steps, idproduct: number) {
  const request = actions.products.getProduct({ idproducts: idproduct, with_lesson: true });
  return (await getProduct(idproduct)) ?? found(list((await ask(request)).response)[0]);
}

async function askLesson({ ask }: Steps, idlesson: number): Promise<RawLessonPage> {
  return found(list((await ask(actions.products.getLesson({ idlesson }))).response)[0]);
}

type StepOf<Type> = Extract<RawLessonStep, { type: Type }>;

function stepOf<Type extends RawLessonStep['type']>(page: RawLessonPage | null, type: Type) {
  return list(page?.steps).find((step): step is StepOf<Type> => step.type === type);
}

/** It may have come after the device last saw the lesson. */
async function findQuiz(steps: Steps, idlesson: number) {
  const known = stepOf(await getLesson(idlesson), 'QUIZZ');
  return known ?? stepOf(await askLesson(steps, idlesson), 'QUIZZ');
}

/** The page of a product with its lesson, or of a lesson alone; gives the ids for the reports. */
export async function openPage(
  steps: Steps,
  { idlesson, products }: KnownLesson,
  fullScreen = false,
) {
  const [card] = list(products);
  const product = card?.idproduct
    ? await findProduct(steps, card.idproduct)
    : await getProductWithIDLesson(found(idlesson));
  if (!product && !(await getLesson(idlesson))) await askLesson(steps, found(idlesson));
  const idproduct = product?.idproduct;
  steps.go(DETAILS, { idproduct, idlesson, product: card, fullScreen });
  return { id_product: idproduct, id_lesson: idlesson ?? list(product?.product?.idlesson)[0] };
}

export async function toProduct(steps: Steps, known: KnownLesson) {
  const ids = await openPage(steps, known);
  steps.log('lesson_view', { id_menu: 'lesson_view', ...ids });
}

/** The collection that a lesson belongs to, if there is one. */
export async function collectionOf(idlesson: number | undefined) {
  const catalogue = await getCatalogue('collections');
  return list(catalogue?.collections).find(({ lesson }) => lesson && lesson.idlesson === idlesson);
}

/** The collection that the lesson belongs to, or else its product. */
export async function toLesson(steps: Steps, known: KnownLesson) {
  const its = await collectionOf(known.idlesson);
  return its ? toCollection(steps, its) : toProduct(steps, known);
}

/** The lesson's page, with its video in full screen. */
export async function toLessonVideo(steps: Steps, known: KnownLesson) {
  const { id_lesson } = await openPage(steps, known, true);
  const video = stepOf(await getLesson(id_lesson), 'VIDEO');
  steps.log('lesson_video_view', { id_lesson, id_video: video?.idvideo });
}

/** A video of its own. Closing it leads back to where the way began. */
export async function toVideo(steps: Steps, known: number | undefined) {
  const idvideo = found(known);
  // Asking counts as a view: the page takes over what has come.
  const { response } = await steps.ask(actions.products.getVideo({ idvideo }));
  steps.go(VIDEO, { idvideo, video: videoGenerator(found(response)) });
  steps.log('lesson_video_view_show', {});
  steps.log('video_view_show', { idvideo });
}

/** By the quiz, or by the lesson that it belongs to. */
export async function toQuiz(steps: Steps, known: ParamsOf<typeof QUIZ.RULES>) {
  const { idlesson } = known;
  const idquizz = known.idquizz ?? found(await findQuiz(steps, found(idlesson))).idquizz;
  steps.go(QUIZ.RULES, { ...known, idquizz });
}

/**
 * The quiz of a lesson that the company asks to learn; the lesson itself where it has none. It may be
 * long ago, and the quiz gone: its page would have nothing to show.
 */
export async function toLessonQuiz(steps: Steps, idlesson: number) {
  const quiz = await findQuiz(steps, idlesson);
  if (!quiz) {
    await openPage(steps, { idlesson });
    return;
  }
  const { idquizz } = quiz;
  const { response: page } = await steps.ask(actions.products.getQuiz({ idquizz }));
  steps.go(QUIZ.RULES, { idlesson, idquizz, page });
}

/** What members say of a product or a collection. */
export async function toReviews(steps: Steps, about: ParamsOf<typeof COMMENTS>) {
  if ('idproduct' in about) await findProduct(steps, about.idproduct);
  steps.go(COMMENTS, about);
}
