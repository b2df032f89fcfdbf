import { BATTLE_MODES, LEARNING_CATEGORIES, RANKING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { RETURN_PATH } from '@/constants/singleSignOn';
import type { Destination } from './destination';

/** Where a company's single sign-on sends the member back to. */
const SSO_REDIRECT = `quorvel://${RETURN_PATH}`;

const { HOME, LEARNING, BATTLES, RANKING, TOOLBOX, PROFILE, LINKS } = ROUTES.APP;

type Query = Record<'id' | 'ean', string | undefined>;

/** Stands for the catalogue's tab, which has two names: `goToDestination` finds the one in use. */
export const LEARNING_TAB = LEARNING.HOME;

/** Destinations by the end of the link's path. */
const DEEP_LINK_PATHS: Record<string, (query: Query) => Destination> = {
  '/home': () => ({ name: HOME.HOME }),
  '/learning': () => ({ name: LEARNING_TAB, params: { cat: LEARNING_CATEGORIES.PRODUCTS } }),
  '/learning/training': ({ id }) => ({
    name: LINKS.PRODUCT,
    params: { id, action: 'redirect_id' },
  }),
  '/learning/training/comment': ({ id }) => ({
    name: LINKS.PRODUCT,
    params: { id, action: 'redirect_comment' },
  }),
  '/learning/scan': () => ({ name: TOOLBOX.SCAN }),
  '/learning/search': () => ({ name: LEARNING.SEARCH }),
  '/brands': ({ id }) => ({ name: LINKS.BRAND, params: { id, action: 'redirect_id' } }),
  '/skills': () => ({ name: LEARNING_TAB, params: { cat: LEARNING_CATEGORIES.SKILLS } }),
  '/battle': () => ({ name: BATTLES.HOME }),
  '/battle/launch': ({ id }) => ({ name: LINKS.BATTLE, params: { id } }),
  '/battle/dual': () => ({ name: BATTLES.SEARCH, params: { mode: BATTLE_MODES.SOLO } }),
  '/battle/multiple': () => ({ name: BATTLES.SEARCH, params: { mode: BATTLE_MODES.MULTIPLE } }),
  '/battle/shop': () => ({ name: BATTLES.SEARCH, params: { mode: BATTLE_MODES.SHOP } }),
  '/rank': () => ({ name: RANKING.HOME }),
  '/rank/individual': () => ({
    name: RANKING.HOME,
    params: { cat: RANKING_CATEGORIES.INDIVIDUAL },
  }),
  '/rank/shop': () => ({ name: RANKING.HOME, params: { cat: RANKING_CATEGORIES.SHOPS } }),
  '/rank/myshop': () => ({ name: RANKING.HOME, params: { cat: RANKING_CATEGORIES.CURRENT_SHOP } }),
  '/tools': () => ({ name: TOOLBOX.HOME }),
  '/tools/sponsor': () => ({ name: TOOLBOX.SPONSORSHIP }),
  '/tools/dashmanager': () => ({ name: TOOLBOX.DASHBOARD }),
  '/tools/comparator': () => ({ name: TOOLBOX.COMPARATOR }),
  '/tools/promo': () => ({ name: TOOLBOX.PROMO }),
  '/tools/form': () => ({ name: TOOLBOX.FORMS }),
  '/tools/challenge': () => ({ name: TOOLBOX.CHALLENGE_MANAGER.MANAGER }),
  '/tools/faq': () => ({ name: TOOLBOX.FAQ }),
  '/tools/reviews': () => ({ name: TOOLBOX.LINK }),
  '/tools/contact': () => ({ name: TOOLBOX.CONTACT }),
  '/account': () => ({ name: PROFILE.HOME }),
  '/account/modify': () => ({ name: PROFILE.SETTINGS }),
  '/notifications/rules': () => ({ name: PROFILE.NOTIFICATIONS }),
  '/rules/game': () => ({ name: PROFILE.RULES }),
  '/trophees': () => ({ name: LINKS.TROPHEE }),
  '/product': ({ ean }) => ({ name: LINKS.PRODUCT, params: { ean, action: 'redirect_ean' } }),
};

/** The destination of a link, by the end of its path. Undefined: unknown. */
export function destinationOf(url: string): Destination | undefined {
  const [address = '', query = ''] = (url.split('#')[0] ?? '').split('?', 2);
  const values = new URLSearchParams(query);
  // Both "https://host/rank/shop" and "quorvel://rank/shop" lead to the ranking of the shops.
  const path = address.replace(/^https?:\/\/[^/]*/, '').replace(/^[a-z.]+:\/\//, '/');
  const suffix = Object.keys(DEEP_LINK_PATHS).find((candidate) => path.endsWith(candidate));
  const id = values.get('id') ?? undefined;
  const ean = values.get('ean') ?? undefined;
  return suffix === undefined ? undefined : DEEP_LINK_PATHS[suffix]?.({ id, ean });
}

/**
 * The sign-in step that follows the company's sign-in page. `query`: what that page has returned.
 */
export function signOnStep(query: string | undefined): Destination {
  // That page may leave a "+" unescaped, which would be read as a space.
  const values = new URLSearchParams(query?.replaceAll('+', '%2B'));
  const params = { isAndroidRedirection: values.get('code'), state: values.get('state') };
  return { name: ROUTES.AUTH.LOADINGSSO, params };
}

/** The screen that a link opens: Home for one that this version does not know. */
export function deepLinkRoute(url: string): Destination {
  if (url.toLowerCase().startsWith(SSO_REDIRECT)) {
    return signOnStep(url.split('#')[0]?.split('?', 2)[1]);
  }
  return destinationOf(url) ?? { name: HOME.HOME };
}
