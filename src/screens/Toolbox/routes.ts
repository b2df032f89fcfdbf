/*
 * Maps the route names of the toolbox to their screens. Each screen sits behind a function that
 * imports it, so building this table loads none of them. Two screens are reachable under two names
 * each, and their entries are defined once above the table and used twice.
 */
import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { COMMON, TOOLBOX } = ROUTES.APP;

/**
 * Both names lead to the same component, which compares its route name with TOOLBOX.SCAN to decide
 * which kinds of code to read. Swapping or merging the names would change that.
 */
const scanProduct = { component: lazyScreen(() => import('./scan/ScanProduct')) };
const comparator = { component: lazyScreen(() => import('./comparator/ToolboxComparator')) };

/**
 * `satisfies` checks the entries against Screens and still keeps the exact route names in the
 * type. A new toolbox route needs its entry here.
 */
export const toolboxScreens = {
  [TOOLBOX.HOME]: { component: lazyScreen(() => import('./home/ToolboxHome')) },

  [COMMON.SCANPRODUCT]: scanProduct,
  [TOOLBOX.SCAN]: scanProduct,

  [TOOLBOX.COMPARATOR]: comparator,
  [TOOLBOX.COMPARATORV2]: comparator,
  [TOOLBOX.COMPARATOR_DETAILS]: {
    component: lazyScreen(() => import('./comparator/ToolboxComparatorDetails')),
  },

  [TOOLBOX.BRIVO]: { component: lazyScreen(() => import('./chat/ToolboxBrivo')) },
  [TOOLBOX.BRIVOHISTORY]: { component: lazyScreen(() => import('./chat/ToolboxBrivoHistory')) },

  [TOOLBOX.FORMS]: { component: lazyScreen(() => import('./forms/ToolboxForms')) },
  [TOOLBOX.FORMSDETAILS]: { component: lazyScreen(() => import('./forms/ToolboxFormsDetails')) },
  [TOOLBOX.FORMSCREATE]: { component: lazyScreen(() => import('./forms/ToolboxFormsCreate')) },

  [TOOLBOX.SPONSORSHIP]: {
    component: lazyScreen(() => import('./sponsorship/ToolboxSponsorship')),
  },
  [TOOLBOX.SUPERSPONSORSHIP]: {
    component: lazyScreen(() => import('./sponsorship/ToolboxSuperSponsorship')),
  },

  [TOOLBOX.CONTACT]: { component: lazyScreen(() => import('./contact/ToolboxContact')) },
  [TOOLBOX.FAQ]: { component: lazyScreen(() => import('./contact/ToolboxFAQ')) },

  [TOOLBOX.LINK]: { component: lazyScreen(() => import('./links/ToolboxLinks')) },

  [TOOLBOX.PROMO]: { component: lazyScreen(() => import('./promotions/ToolboxPromo')) },
} satisfies Screens;
