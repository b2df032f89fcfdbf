import { ROUTES, type RouteName } from '@/constants/routes';
import { toBrand, toCollection, toPlainCategory } from '@/navigation/open/catalogue';
import { openPage, toLessonQuiz, toReviews, toVideo } from '@/navigation/open/lesson';
import { toHeldTrophies } from '@/navigation/open/notification';
import { toBattle, toBattleQuiz } from '@/navigation/open/others';
import { ensureFound, type OpenContext } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { type Arrival, requireId } from './arrival';

const { LINKS, NOTIFICATIONS, TOOLBOX } = ROUTES.APP;

async function idOfScanned({ ask }: OpenContext, ean: string) {
  const { response } = await ask(actions.products.getScannedProduct({ ean }));
  return ensureFound(list(response)[0]).idproduct;
}

async function toItsProduct(context: OpenContext, { id, ean, isAboutReviews }: Arrival) {
  const idproduct = ean ? await idOfScanned(context, ean) : requireId(id);
  if (isAboutReviews) await toReviews(context, { idproduct });
  else await openPage(context, { products: [{ idproduct }] });
}

async function toItsVideo(context: OpenContext, { id }: Arrival) {
  await toVideo(context, requireId(id));
  // Update the number of views on Home. A failure doesn't matter.
  context.ask(actions.feeds.getFeeds()).catch(() => undefined);
}

/** Opens the battle of a message. If that fails, the member lands on the battles' tab. */
export const toItsBattle = (context: OpenContext, { id, idnotification }: Arrival) =>
  toBattle(context, { idbattle: requireId(id), idnotification });

type Opener = (context: OpenContext, arrival: Arrival) => unknown;

/** Opens the new page on top, so that the product or list being read stays open below. */
const onTop =
  (opener: Opener): Opener =>
  (context, arrival) =>
    opener({ ...context, go: context.push }, arrival);

type Landing =
  | Exclude<
      (typeof NOTIFICATIONS)[keyof typeof NOTIFICATIONS],
      typeof NOTIFICATIONS.NOTIFICATION_LIST
    >
  | (typeof LINKS)[keyof typeof LINKS];

const openers: Record<Landing, Opener> = {
  [NOTIFICATIONS.NEW_LESSON]: (context, { id }) => toLessonQuiz(context, requireId(id)),
  [NOTIFICATIONS.NEW_PRODUCT]: onTop(toItsProduct),
  [NOTIFICATIONS.NEW_CATEGORY]: onTop((context, { id }) => toPlainCategory(context, requireId(id))),
  [NOTIFICATIONS.NEW_COLLECTION]: onTop((context, { id }) => toCollection(context, requireId(id))),
  [NOTIFICATIONS.NEW_VIDEO]: toItsVideo,
  [NOTIFICATIONS.NEW_TOOLBOX]: ({ go }) => go(TOOLBOX.HOME),
  [NOTIFICATIONS.BATTLE]: toItsBattle,
  [NOTIFICATIONS.PLAY_BATTLE]: toItsBattle,
  [NOTIFICATIONS.WIN_BATTLE]: toItsBattle,
  [NOTIFICATIONS.LOST_BATTLE]: toItsBattle,
  [LINKS.PRODUCT]: onTop(toItsProduct),
  [LINKS.BRAND]: onTop((context, { id }) => toBrand(context, requireId(id))),
  [LINKS.BATTLE]: (context, { id }) => toBattleQuiz(context, { idbattle: requireId(id) }),
  [LINKS.TROPHEE]: toHeldTrophies,
};

/** The screens that messages and links open first, before their target replaces them. */
export const LANDINGS = Object.keys(openers) as RouteName[];

export const openerOf = (landing: string) => openers[landing as Landing];
