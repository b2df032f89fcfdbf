import { ROUTES } from '@/constants/routes';
import { go, push } from '@/navigation/navigate';
import type { RawBanner } from '@/records/banner';
import type { RawParentCategory } from '@/records/category';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { openAddress } from '@/utils/openAddress';
import { openBrand, openCategory } from './openCategory';
import { openCollection, openLesson, openLessonQuiz } from './openLesson';

const { HOME, LEARNING, RANKING, TOOLBOX } = ROUTES.APP;

const isYouTube = (address = '') =>
  /^https?:\/\/(www\.|m\.)?(youtube\.com|youtu\.be)\//i.test(address);

function openProducts({ title, products }: RawBanner) {
  const sent = list(products);
  const [first] = sent;
  const idlesson = list(first?.lessons)[0]?.idlesson;
  if (sent.length > 1 && !idlesson) {
    const idproducts = sent.map(({ idproduct }) => idproduct);
    go(HOME.SELECTION_PRODUCTS, { selection: { title, data: { idproducts } } });
  } else if (first) openLesson({ idlesson, products: sent });
}

function openPage({ link, content }: RawBanner, displayHtml: boolean) {
  go(HOME.NEWSLETTER, { uri: link, html: content, displayHtml });
}

function openRanking({ ranking }: RawBanner, status: 'archived' | 'in_progress') {
  push(RANKING.ARCHIVED_DETAIL, { detailItem: ranking, type: ranking?.type, status });
}

function openQuiz({ idquizz, idlesson, title }: RawBanner) {
  if (idquizz) go(LEARNING.QUIZ.RULES, { title, idquizz });
  else if (idlesson) openLessonQuiz({ idlesson });
}

type Open = (banner: RawBanner, parents: readonly RawParentCategory[]) => unknown;

/** What a banner leads to, by its type. One of another type leads nowhere. */
const targets: Record<string, Open> = {
  challenge_team: (item) => go(TOOLBOX.CHALLENGE_MANAGER.RANKING, { item, fromHome: true }),
  product: openProducts,
  quizz: openQuiz,
  lesson: openLesson,
  brand: ({ idbrand }) => openBrand(idbrand),
  link: (banner) => (isYouTube(banner.link) ? openAddress(banner.link) : openPage(banner, false)),
  external_link: ({ external_link }) => openAddress(external_link),
  html: (banner) => openPage(banner, true),
  video: ({ idvideo, video }) =>
    go(LEARNING.VIDEO, { fromHome: true, isVideoBanner: true, videoUrl: video, idvideo }),
  promo: ({ idpromo }) => go(TOOLBOX.PROMO, { idpromo }),
  comparator: ({ products }) =>
    go(TOOLBOX.COMPARATOR_DETAILS, { selectedProducts: list(products).slice(0, 2) }),
  ranking: (banner) => openRanking(banner, 'in_progress'),
  ranking_archive: (banner) => openRanking(banner, 'archived'),
  category_parent: ({ idcategory_store_parent }, parents) => {
    const item = parents.find(({ idcategory }) => idcategory === idcategory_store_parent);
    go(LEARNING.LEARNINGV2DETAILS, { item, cat: undefined });
  },
  category_child: ({ idcategory_store }) => openCategory(idcategory_store),
  collection: ({ collections }) => list(collections).slice(0, 1).forEach(openCollection),
};

/** Opens what a banner of Home is about; `parents` are the company's parent categories. */
export function openBanner(banner: RawBanner, parents: readonly RawParentCategory[]) {
  const { type, idhome_banner } = banner;
  fanalytics.logEvent('banner_event', {
    screen: 'home_view',
    type,
    id_banner: String(idhome_banner),
  });
  if (Object.hasOwn(targets, type)) targets[type]?.(banner, parents);
}
