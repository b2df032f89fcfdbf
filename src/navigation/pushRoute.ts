import { ROUTES, type RouteName } from '@/constants/routes';
import type { PushData } from '@/platform/push';
import type { Destination } from './destination';

const { NOTIFICATIONS } = ROUTES.APP;

/**
 * Landing screens by the message's context, or by context and type. `id`: the field with the id of
 * the target.
 */
const LANDINGS: Record<string, { name: RouteName; id?: string; isLike?: true }> = {
  product: { name: NOTIFICATIONS.NEW_PRODUCT, id: 'idproduct' },
  lesson: { name: NOTIFICATIONS.NEW_LESSON, id: 'idlesson' },
  'share lesson': { name: NOTIFICATIONS.NEW_LESSON, id: 'idlesson' },
  category: { name: NOTIFICATIONS.NEW_CATEGORY, id: 'idcategory_store' },
  battle: { name: NOTIFICATIONS.BATTLE, id: 'idbattle' },
  battle_1vsx: { name: NOTIFICATIONS.BATTLE, id: 'idbattle' },
  battle_posvspos: { name: NOTIFICATIONS.BATTLE, id: 'idbattle' },
  'like new_like_survey': { name: NOTIFICATIONS.NEW_PRODUCT, id: 'idproduct', isLike: true },
  'like new_like_collection_survey': { name: NOTIFICATIONS.NEW_COLLECTION, id: 'idcollection' },
  'like new_like_survey_collection': { name: NOTIFICATIONS.NEW_COLLECTION, id: 'idcollection' },
  collection: { name: NOTIFICATIONS.NEW_COLLECTION, id: 'idcollection' },
  share_collection: { name: NOTIFICATIONS.NEW_COLLECTION, id: 'idcollection' },
  video: { name: NOTIFICATIONS.NEW_VIDEO, id: 'idvideo' },
  toolbox: { name: NOTIFICATIONS.NEW_TOOLBOX },
};

const IDS = ['idlesson', 'idbattle', 'idproduct', 'idcategory_store', 'idcollection', 'idvideo'];

/** The screen that a tapped message opens. Null: this version doesn't know the message. */
export function pushRoute(data: PushData): Destination | null {
  const { context, type, idnotification } = data;
  const keys = [`${context} ${type}`, String(context)];
  const key = keys.find((candidate) => Object.hasOwn(LANDINGS, candidate));
  const landing = key === undefined ? undefined : LANDINGS[key];
  if (!landing) return null;
  const field = [landing.id ?? '', ...IDS].find((name) => data[name]);
  const id = field ? Number.parseInt(String(data[field]), 10) : Number.NaN;
  const params = { data: id, idnotification, ...(landing.isLike && { isLike: true }) };
  return { name: landing.name, params };
}
