import { ROUTES } from '@/constants/routes';
import type { NotificationTarget, RawInAppNotification } from '@/records/notification';
import { isYes } from '@/records/values';
import { actions } from '@/state/domains';
import { toCollection, toPlainCategory } from './catalogue';
import { collectionOf, openPage, toVideo } from './lesson';
import { toBattle } from './others';
import { DeadEnd, found, type Steps } from './useOpen';

const { BATTLES, HOME, NOTIFICATIONS, PROFILE, RANKING, TOOLBOX } = ROUTES.APP;

type Way = (steps: Steps, target: NotificationTarget) => unknown;

const product: Way = (steps, { idproduct }) =>
  openPage(steps, { products: [{ idproduct: found(idproduct) }] });

const lesson: Way = (steps, { idlesson }) => openPage(steps, { idlesson });

const collection: Way = (steps, { idcollection }) => toCollection(steps, found(idcollection));

const battle: Way = (steps, { idbattle }) => toBattle(steps, { idbattle: found(idbattle) });

/** What was announced may not be in the profile that is held. */
function ownProfile({ ask, state }: Steps) {
  const { idmember } = found(state().auth.data.currentMember);
  return ask(actions.auth.getProfile({ idmember }));
}

/** The member's trophies: those that the device holds at once, newer ones as soon as they are in. */
export async function toHeldTrophies(steps: Steps) {
  const fresh = ownProfile(steps);
  if (steps.state().auth.data.profile) fresh.catch(() => undefined);
  else await fresh;
  steps.go(PROFILE.TROPHIES, { isPos: false });
}

/** The same, with what was announced. */
async function toTrophies(steps: Steps) {
  const { response } = await ownProfile(steps);
  steps.go(PROFILE.TROPHIES, { winnedTrophies: response.stats.total.trophies, isPos: false });
}

const sponsorship: Way = async (steps) => {
  const { member_key_points } = await ownProfile(steps);
  if (!isYes(member_key_points.can_be_sponsor)) throw new DeadEnd('common_gone');
  steps.go(TOOLBOX.HOME);
};

/**
 * What a notification leads to, by its type. The message that tells of it on the phone finds its own
 * way, by `pushRoute.ts` and `Notifications/landings/ways.ts`.
 */
const ways: Record<string, Way> = {
  new_product: product,
  new_lesson: lesson,
  lesson_battle: lesson,
  new_share_lesson: lesson,
  async do_lesson(steps, target) {
    const its = await collectionOf(target.idlesson);
    return its ? toCollection(steps, its) : lesson(steps, target);
  },
  banner_link: ({ go }, { link }) => go(HOME.NEWSLETTER, { uri: found(link) }),
  banner_page: ({ go }, { content }) =>
    go(HOME.NEWSLETTER, { html: found(content), displayHtml: true }),
  category: (steps, { idcategory_store }) => toPlainCategory(steps, idcategory_store),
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
  new_like_survey: (steps, target) => (target.idproduct ? product : collection)(steps, target),
  new_collection: collection,
  new_share_collection: collection,
  new_like_collection_survey: collection,
  win_trophies: toTrophies,
  new_challenge_team: ({ go }) => go(TOOLBOX.CHALLENGE_MANAGER.MANAGER),
  toolbox_link: ({ go }) => go(TOOLBOX.HOME),
  new_video: (steps, { idvideo }) => toVideo(steps, idvideo),
};

type Known = Pick<RawInAppNotification, 'idnotification' | 'type' | 'data'>;

/**
 * What a notification tells of; it counts as read from then on. One of a type that this version
 * doesn't know leads to the list of them all.
 */
export function toNotification(steps: Steps, { idnotification, type, data }: Known) {
  steps.log('notification_message_event', { id_notification: idnotification });
  // The way goes on, whether that works or not.
  steps.ask(actions.notifications.readNotifications({ idnotification })).catch(() => undefined);
  const way = Object.hasOwn(ways, type) ? ways[type] : undefined;
  return way ? way(steps, data ?? {}) : steps.go(NOTIFICATIONS.NOTIFICATION_LIST);
}
