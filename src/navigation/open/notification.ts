import { ROUTES } from '@/constants/routes';
import type { NotificationTarget, RawInAppNotification } from '@/records/notification';
import { isYes } from '@/records/values';
import { actions } from '@/state/domains';
import { toCollection, toPlainCategory } from './catalogue';
import { collectionOf, openPage, toVideo } from './lesson';
import { toBattle } from './others';
import { DeadEnd, ensureFound, type OpenContext } from './useOpen';

const { BATTLES, HOME, NOTIFICATIONS, PROFILE, RANKING, TOOLBOX } = ROUTES.APP;

type Opener = (context: OpenContext, target: NotificationTarget) => unknown;

const product: Opener = (context, { idproduct }) =>
  openPage(context, { products: [{ idproduct: ensureFound(idproduct) }] });

const lesson: Opener = (context, { idlesson }) => openPage(context, { idlesson });

const collection: Opener = (context, { idcollection }) =>
  toCollection(context, ensureFound(idcollection));

const battle: Opener = (context, { idbattle }) =>
  toBattle(context, { idbattle: ensureFound(idbattle) });

/** Loads the profile: the saved one may not contain what the notification announces. */
function ownProfile({ ask, state }: OpenContext) {
  const { idmember } = ensureFound(state().auth.data.currentMember);
  return ask(actions.auth.getProfile({ idmember }));
}

/** Opens the member's trophies: the saved ones at once, newer ones when they arrive. */
export async function toHeldTrophies(context: OpenContext) {
  const fresh = ownProfile(context);
  if (context.state().auth.data.profile) fresh.catch(() => undefined);
  else await fresh;
  context.go(PROFILE.TROPHIES, { isPos: false });
}

/** Opens the trophies once the newly won ones have loaded. */
async function toTrophies(context: OpenContext) {
  const { response } = await ownProfile(context);
  context.go(PROFILE.TROPHIES, { winnedTrophies: response.stats.total.trophies, isPos: false });
}

const sponsorship: Opener = async (context) => {
  const { member_key_points } = await ownProfile(context);
  if (!isYes(member_key_points.can_be_sponsor)) throw new DeadEnd('common_gone');
  context.go(TOOLBOX.HOME);
};

/**
 * What a notification in the list opens, by its type. Push messages are opened by `pushRoute.ts`
 * and `Notifications/landings/openers.ts`.
 */
const openers: Record<string, Opener> = {
  new_product: product,
  new_lesson: lesson,
  lesson_battle: lesson,
  new_share_lesson: lesson,
  async do_lesson(context, target) {
    const its = await collectionOf(target.idlesson);
    return its ? toCollection(context, its) : lesson(context, target);
  },
  banner_link: ({ go }, { link }) => go(HOME.NEWSLETTER, { uri: ensureFound(link) }),
  banner_page: ({ go }, { content }) =>
    go(HOME.NEWSLETTER, { html: ensureFound(content), displayHtml: true }),
  category: (context, { idcategory_store }) => toPlainCategory(context, idcategory_store),
  play_battle: battle,
  win_battle: battle,
  lost_battle: battle,
  play_battle_1vsx: battle,
  win_battle_1vsx: battle,
  lost_battle_1vsx: battle,
  play_battle_posvspos: battle,
  play_battle_posvspos_send: battle,
  win_battle_posvspos: battle,
  lost_battle_posvspos: battle,
  battles: ({ go }) => go(BATTLES.HOME),
  ranking: ({ go }) => go(RANKING.HOME),
  member_can_sponsorship: sponsorship,
  achievement_sponsorship_validated: sponsorship,
  new_like_survey: (context, target) => (target.idproduct ? product : collection)(context, target),
  new_collection: collection,
  new_share_collection: collection,
  new_like_collection_survey: collection,
  win_trophies: toTrophies,
  new_challenge_team: ({ go }) => go(TOOLBOX.CHALLENGE_MANAGER.MANAGER),
  toolbox_link: ({ go }) => go(TOOLBOX.HOME),
  new_video: (context, { idvideo }) => toVideo(context, idvideo),
};

type Known = Pick<RawInAppNotification, 'idnotification' | 'type' | 'data'>;

/**
 * Opens the target of a notification, and marks it as read. If this version doesn't know its type,
 * the list of notifications opens.
 */
export function toNotification(context: OpenContext, { idnotification, type, data }: Known) {
  context.log('notification_message_event', { id_notification: idnotification });
  // Go on without waiting, even if this fails.
  context.ask(actions.notifications.readNotifications({ idnotification })).catch(() => undefined);
  const opener = Object.hasOwn(openers, type) ? openers[type] : undefined;
  return opener ? opener(context, data ?? {}) : context.go(NOTIFICATIONS.NOTIFICATION_LIST);
}
