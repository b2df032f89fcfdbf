import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

const { COMMON, TOOLBOX } = ROUTES.APP;

const scanProduct = { component: lazyScreen(() => import('./scan/ScanProduct')) };

/** By the folder that draws them. */
export const toolboxScreens: Screens = {
  // home
  [TOOLBOX.HOME]: { component: lazyScreen(() => import('./home/ToolboxHome')) },

  // scan
  [COMMON.SCANPRODUCT]: scanProduct,
  [TOOLBOX.SCAN]: scanProduct,

  // comparator
  [TOOLBOX.COMPARATOR]: toCome,
  [TOOLBOX.COMPARATORV2]: toCome,
  [TOOLBOX.COMPARATOR_DETAILS]: toCome,

  // chat
  [TOOLBOX.BRIVO]: toCome,
  [TOOLBOX.BRIVOHISTORY]: toCome,

  // forms
  [TOOLBOX.FORMS]: toCome,
  [TOOLBOX.FORMSDETAILS]: toCome,
  [TOOLBOX.FORMSCREATE]: toCome,

  // sponsorship
  [TOOLBOX.SPONSORSHIP]: toCome,
  [TOOLBOX.SUPERSPONSORSHIP]: toCome,

  // contact
  [TOOLBOX.CONTACT]: toCome,
  [TOOLBOX.FAQ]: toCome,

  // links
  [TOOLBOX.LINK]: toCome,

  // promotions
  [TOOLBOX.PROMO]: toCome,

  // Drawn by another feature, which will register it.
  [TOOLBOX.DASHBOARD]: toCome,
};
