import { ROUTES } from '@/constants/routes';
import { toBrand, toCategory, toCollection, toParentCategory } from '@/navigation/open/catalogue';
import { collectionOf, openPage, toLesson, toProduct, toQuiz } from '@/navigation/open/lesson';
import { toAddress, toComparison, toPromotion } from '@/navigation/open/others';
import { DeadEnd, ensureFound, type OpenContext } from '@/navigation/open/useOpen';
import type { RawBanner } from '@/records/banner';
import { list } from '@/records/values';
import { wholeAddress } from '@/utils/openAddress';

const { HOME, LEARNING, RANKING, TOOLBOX } = ROUTES.APP;

const isYouTube = (address: string | undefined) =>
  /^https?:\/\/(www\.|m\.)?(youtube\.com|youtu\.be)\//i.test(wholeAddress(address));

/** The fields of a banner that are needed to open its lesson. */
export const lessonOf = ({ idlesson, products }: RawBanner) => ({
  // Some servers send 0 for none.
  idlesson: idlesson || undefined,
  products: list(products).map(({ idproduct, name, picture, brand }) => ({
    idproduct,
    name,
    picture,
    brand: brand?.name,
  })),
});

function toSelection({ go }: OpenContext, { title, products }: RawBanner) {
  const idproducts = list(products).map(({ idproduct }) => idproduct);
  go(HOME.SELECTION_PRODUCTS, { selection: { title, data: { idproducts } } });
}

/** Opens the collection of the first product's lesson, if there is one, or else the products. */
async function toProducts(context: OpenContext, banner: RawBanner) {
  const [first, ...others] = list(banner.products);
  const lesson = list(first?.lessons)[0];
  const its = lesson && (await collectionOf(lesson.idlesson));
  if (its) return toCollection(context, its);
  if (others.length) return toSelection(context, banner);
  return toProduct(context, { ...lessonOf(banner), ...lesson });
}

function toPage({ go }: OpenContext, { link, content }: RawBanner, displayHtml: boolean) {
  ensureFound((displayHtml ? content : link) || null);
  go(HOME.NEWSLETTER, { uri: link, html: content, displayHtml });
}

function toRanking({ push }: OpenContext, { ranking }: RawBanner) {
  const detailItem = ensureFound(ranking);
  push(RANKING.ARCHIVED_DETAIL, { detailItem, type: detailItem.type });
}

function toNewsVideo({ go }: OpenContext, { idvideo, video }: RawBanner) {
  ensureFound(idvideo || video || null);
  go(LEARNING.VIDEO, { idvideo, videoUrl: video });
}

function toBannerVideo(context: OpenContext, banner: RawBanner) {
  context.log('lesson_video_view_show', {});
  toNewsVideo(context, banner);
}

type Openers = Record<string, (context: OpenContext, banner: RawBanner) => unknown>;

/** What a banner leads to, by its type. */
const openers: Openers = {
  challenge_team: ({ go }, item) => go(TOOLBOX.CHALLENGE_MANAGER.RANKING, { item, fromHome: true }),
  product: toProducts,
  quizz: toQuiz,
  lesson: (context, banner) => toLesson(context, lessonOf(banner)),
  brand: (context, { idbrand }) => toBrand(context, idbrand),
  link: (context, banner) =>
    isYouTube(banner.link) ? toAddress(context, banner.link) : toPage(context, banner, false),
  external_link: (context, { external_link }) => toAddress(context, external_link),
  html: (context, banner) => toPage(context, banner, true),
  video: toBannerVideo,
  promo: (context, { idpromo }) => toPromotion(context, { idpromo }),
  comparator: (context, banner) => toComparison(context, lessonOf(banner).products.slice(0, 2)),
  ranking: toRanking,
  ranking_archive: toRanking,
  ranking_achievement: toRanking,
  category_parent: (context, banner) => toParentCategory(context, banner.idcategory_store_parent),
  category_child: (context, { idcategory_store }) => toCategory(context, idcategory_store),
  collection: (context, { collections }) =>
    toCollection(context, ensureFound(list(collections)[0])),
};

const toItsProduct: Openers[string] = (context, banner) => openPage(context, lessonOf(banner));

/**
 * On the news page, products and lessons open without their collection, YouTube links in the app.
 */
const newsOpeners: Openers = {
  ...openers,
  product: (context, banner) =>
    (list(banner.products).length > 1 ? toSelection : toItsProduct)(context, banner),
  quizz: (context, banner) =>
    (banner.idquizz || banner.idlesson ? toQuiz : toItsProduct)(context, banner),
  lesson: toItsProduct,
  link: (context, banner) => toPage(context, banner, false),
  category_child: (context, { idcategory_store }) => toCategory(context, idcategory_store, true),
  video: toNewsVideo,
};

function follow(table: Openers, context: OpenContext, banner: RawBanner) {
  const { type, idhome_banner } = banner;
  context.log('banner_event', { type, id_banner: idhome_banner });
  const opener = Object.hasOwn(table, type) ? table[type] : undefined;
  if (!opener) throw new DeadEnd();
  return opener(context, banner);
}

/** Opens a banner on Home. An unknown type is a `DeadEnd`. */
export const toBanner = (context: OpenContext, banner: RawBanner) =>
  follow(openers, context, banner);

/** Opens a banner on the news page. */
export const toNews = (context: OpenContext, banner: RawBanner) =>
  follow(newsOpeners, context, banner);
