import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { keepForOffline } from '@/platform/offline';
import { HomeNewDashboard } from '@/screens/Home/routes';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { appScreens } from './appScreens';
import { learningTabRoute } from './learningTabRoute';
import { MainTabBar } from './MainTabBar';
import { ScreenBoundary } from './ScreenBoundary';
import { FrontTab, TabScene } from './TabScene';

const Tab = createBottomTabNavigator();

export function MainTabs() {
  const learning = useAppSelector((state) => learningTabRoute(selectLaunch(state).settings));

  useEffect(keepForOffline, []);

  const others = [
    learning,
    ROUTES.APP.BATTLES.HOME,
    ROUTES.APP.RANKING.HOME,
    ROUTES.APP.TOOLBOX.HOME,
  ];
  return (
    <Tab.Navigator
      tabBar={(props) => <MainTabBar {...props} />}
      layout={({ state, children }) => (
        <FrontTab value={state.routes[state.index]?.key}>{children}</FrontTab>
      )}
      screenOptions={{
        headerShown: false,
        sceneStyle: { backgroundColor: colors.white },
        // The bar is always drawn at the bottom. In browsers, "top" puts it before the page in tab
        // order.
        tabBarPosition: Platform.OS === 'web' ? 'top' : 'bottom',
      }}
      screenLayout={({ children, route }) => (
        <TabScene id={route.key}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </TabScene>
      )}
    >
      <Tab.Screen name={ROUTES.APP.HOME.HOMENEW} component={HomeNewDashboard} />
      {others.map((name) => (
        <Tab.Screen key={name} name={name} component={appScreens[name].component} />
      ))}
    </Tab.Navigator>
  );
}
