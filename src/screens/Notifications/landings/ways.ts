import { ROUTES, type RouteName } from '@/constants/routes';
import { toBrand, toCollection, toPlainCategory } from '@/navigation/open/catalogue';
import { openPage, toLessonQuiz, toReviews, toVideo } from '@/navigation/open/lesson';
import { toHeldTrophies } from '@/navigation/open/notification';
import { toBattle, toBattleQuiz } from '@/navigation/open/others';
import { found, type Steps } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { type Arrival, named } from './arrival';

const { LINKS, NOTIFICATIONS, TOOLBOX } = ROUTES.APP;

async function idOfScanned({ ask }: Steps, ean: string) {
  const { response } = await ask(actions.products.getScannedProduct({ ean }));
  return found(list(response)[0]).idproduct;
}

async function toItsProduct(steps: Steps, { id, ean, isAboutReviews }: Arrival) {
  const idproduct = ean ? await idOfScanned(steps, ean) : named(id);
  if (isAboutReviews) await toReviews(steps, { idproduct });
  else await openPage(steps, { products: [{ idproduct }] });
}

async function toItsVideo(steps: Steps, { id }: Arrival) {
  await toVideo(steps, named(id));
  // Home counts who has seen it; without an answer it stays as it is.
  steps.ask(actions.feeds.getFeeds()).catch(() => undefined);
}

/** What a message about a battle leads to; else the battles' tab. */
export const toItsBattle = (steps: Steps, { id, idnotification }: Arrival) =>
  toBattle(steps, { idbattle: named(id), idnotification });

type Way = (steps: Steps, arrival: Arrival) => unknown;

/** The product or list that the member was looking at stays open beneath the one that is named. */
const inFront =
  (way: Way): Way =>
  (steps, arrival) =>
    way({ ...steps, go: steps.push }, arrival);

type Landing =
  | Exclude<
      (typeof NOTIFICATIONS)[keyof typeof NOTIFICATIONS],
      typeof NOTIFICATIONS.NOTIFICATION_LIST
    >
  | (typeof LINKS)[keyof typeof LINKS];

/** Where each landing leads. */
const ways: Record<Landing, Way> = {
  [NOTIFICATIONS.NEW_LESSON]: (steps, { id }) => toLessonQuiz(steps, named(id)),
  [NOTIFICATIONS.NEW_PRODUCT]: inFront(toItsProduct),
  [NOTIFICATIONS.NEW_CATEGORY]: inFront((steps, { id }) => toPlainCategory(steps, named(id))),
  [NOTIFICATIONS.NEW_COLLECTION]: inFront((steps, { id }) => toCollection(steps, named(id))),
  [NOTIFICATIONS.NEW_VIDEO]: toItsVideo,
  [NOTIFICATIONS.NEW_TOOLBOX]: ({ go }) => go(TOOLBOX.HOME),
  [NOTIFICATIONS.BATTLE]: toItsBattle,
  [NOTIFICATIONS.PLAY_BATTLE]: toItsBattle,
  [NOTIFICATIONS.WIN_BATTLE]: toItsBattle,
  [NOTIFICATIONS.LOST_BATTLE]: toItsBattle,
  [LINKS.PRODUCT]: inFront(toItsProduct),
  [LINKS.BRAND]: inFront((steps, { id }) => toBrand(steps, named(id))),
  [LINKS.BATTLE]: (steps, { id }) => toBattleQuiz(steps, { idbattle: named(id) }),
  [LINKS.TROPHEE]: toHeldTrophies,
};

/** The screens that a message or a link goes through on its way to what it names. */
export const LANDINGS = Object.keys(ways) as RouteName[];

export const wayFrom = (landing: string) => ways[landing as Landing];
