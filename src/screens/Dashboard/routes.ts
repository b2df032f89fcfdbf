import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const dashboardScreens = {
  [ROUTES.APP.TOOLBOX.DASHBOARD]: { component: lazyScreen(() => import('./ToolboxDashboard')) },
} satisfies Screens;
