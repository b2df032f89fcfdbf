import { ROUTES } from '@/constants/routes';
import { toBrand, toCategory, toCollection, toParentCategory } from '@/navigation/open/catalogue';
import { collectionOf, openPage, toLesson, toProduct, toQuiz } from '@/navigation/open/lesson';
import { toAddress, toComparison, toPromotion } from '@/navigation/open/others';
import { DeadEnd, found, type Steps } from '@/navigation/open/useOpen';
import type { RawBanner } from '@/records/banner';
import { list } from '@/records/values';
import { wholeAddress } from '@/utils/openAddress';

const { HOME, LEARNING, RANKING, TOOLBOX } = ROUTES.APP;

const isYouTube = (address: string | undefined) =>
  /^https?:\/\/(www\.|m\.)?(youtube\.com|youtu\.be)\//i.test(wholeAddress(address));

/** What the ways to a lesson read of a banner. */
export const lessonOf = ({ idlesson, products }: RawBanner) => ({
  idlesson,
  products: list(products).map(({ idproduct, name, picture, brand }) => ({
    idproduct,
    name,
    picture,
    brand: brand?.name,
  })),
});

function toSelection({ go }: Steps, { title, products }: RawBanner) {
  const idproducts = list(products).map(({ idproduct }) => idproduct);
  go(HOME.SELECTION_PRODUCTS, { selection: { title, data: { idproducts } } });
}

/** The collection of the first product's lesson, else all products, or the only one. */
async function toProducts(steps: Steps, banner: RawBanner) {
  const [first, ...others] = list(banner.products);
  const lesson = list(first?.lessons)[0];
  const its = lesson && (await collectionOf(lesson.idlesson));
  if (its) return toCollection(steps, its);
  if (others.length) return toSelection(steps, banner);
  return toProduct(steps, { ...lessonOf(banner), ...lesson });
}

function toPage({ go }: Steps, { link, content }: RawBanner, displayHtml: boolean) {
  found((displayHtml ? content : link) || null);
  go(HOME.NEWSLETTER, { uri: link, html: content, displayHtml });
}

function toRanking({ push }: Steps, { ranking }: RawBanner) {
  const detailItem = found(ranking);
  push(RANKING.ARCHIVED_DETAIL, { detailItem, type: detailItem.type });
}

function toNewsVideo({ go }: Steps, { idvideo, video }: RawBanner) {
  found(idvideo || video || null);
  go(LEARNING.VIDEO, { idvideo, videoUrl: video });
}

function toBannerVideo(steps: Steps, banner: RawBanner) {
  steps.log('lesson_video_view_show', {});
  toNewsVideo(steps, banner);
}

type Ways = Record<string, (steps: Steps, banner: RawBanner) => unknown>;

/** What a banner leads to, by its type. */
const ways: Ways = {
  challenge_team: ({ go }, item) => go(TOOLBOX.CHALLENGE_MANAGER.RANKING, { item, fromHome: true }),
  product: toProducts,
  quizz: toQuiz,
  lesson: (steps, banner) => toLesson(steps, lessonOf(banner)),
  brand: (steps, { idbrand }) => toBrand(steps, idbrand),
  link: (steps, banner) =>
    isYouTube(banner.link) ? toAddress(steps, banner.link) : toPage(steps, banner, false),
  external_link: (steps, { external_link }) => toAddress(steps, external_link),
  html: (steps, banner) => toPage(steps, banner, true),
  video: toBannerVideo,
  promo: (steps, { idpromo }) => toPromotion(steps, { idpromo }),
  comparator: (steps, banner) => toComparison(steps, lessonOf(banner).products.slice(0, 2)),
  ranking: toRanking,
  ranking_archive: toRanking,
  ranking_achievement: toRanking,
  category_parent: (steps, banner) => toParentCategory(steps, banner.idcategory_store_parent),
  category_child: (steps, { idcategory_store }) => toCategory(steps, idcategory_store),
  collection: (steps, { collections }) => toCollection(steps, found(list(collections)[0])),
};

const toItsProduct: Ways[string] = (steps, banner) => openPage(steps, lessonOf(banner));

/** On the page of news products and lessons are opened by themselves, and web pages inside the app. */
const newsWays: Ways = {
  ...ways,
  product: (steps, banner) =>
    (list(banner.products).length > 1 ? toSelection : toItsProduct)(steps, banner),
  quizz: (steps, banner) =>
    (banner.idquizz || banner.idlesson ? toQuiz : toItsProduct)(steps, banner),
  lesson: toItsProduct,
  link: (steps, banner) => toPage(steps, banner, false),
  category_child: (steps, { idcategory_store }) => toCategory(steps, idcategory_store, true),
  video: toNewsVideo,
};

function follow(table: Ways, steps: Steps, banner: RawBanner) {
  const { type, idhome_banner } = banner;
  steps.log('banner_event', { type, id_banner: idhome_banner });
  const way = Object.hasOwn(table, type) ? table[type] : undefined;
  if (!way) throw new DeadEnd();
  return way(steps, banner);
}

/** What a banner of Home is about. One of a type that this version doesn't know leads nowhere. */
export const toBanner = (steps: Steps, banner: RawBanner) => follow(ways, steps, banner);

/** The same for a banner on the page of all news. */
export const toNews = (steps: Steps, banner: RawBanner) => follow(newsWays, steps, banner);
