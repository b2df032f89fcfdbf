import { ROUTES } from '@/constants/routes';
import { appScreens } from './appScreens';
import { MainTabs } from './MainTabs';
import type { Screens } from './screens';
import { ScreenStack } from './stack';

const screens: Screens = {
  ...appScreens,
  [ROUTES.APP.HOME.HOME]: { component: MainTabs, transition: 'none' },
};

/** The signed-in app. Its loader stays beneath the tabs. */
export default function AppNavigator() {
  return <ScreenStack screens={screens} first={ROUTES.APP.LOADING} />;
}
