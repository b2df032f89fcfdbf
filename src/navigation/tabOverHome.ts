import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import { ROUTES, type RouteName } from '@/constants/routes';

type Navigation = NavigationContainerRef<ParamListBase>;

/** The state of the tabs, and the number of pages above them. */
function tabsOf(navigation: Navigation) {
  const root = navigation.getRootState();
  const tabsIndex = root?.routes.findIndex(({ name }) => name === ROUTES.APP.HOME.HOME) ?? -1;
  const tabs = root?.routes[tabsIndex]?.state as NavigationState | undefined;
  return { tabs, pages: (root?.index ?? 0) - tabsIndex };
}

function change(navigation: Navigation, edit: (tabs: NavigationState) => NavigationState): void {
  const { tabs } = tabsOf(navigation);
  if (tabs) navigation.dispatch({ ...CommonActions.reset(edit(tabs)), target: tabs.key });
}

/**
 * Opens a tab from a page above Home, in browsers. Returns whether it did. Browsers take it for
 * going back if pages close and a tab opens in one step, and the next Back would leave the app. So
 * the tab opens first, and Home is put behind it once the pages are closed.
 */
export function openTabOverHome(navigation: Navigation, name: RouteName, params?: object): boolean {
  if (Platform.OS !== 'web') return false;
  const { tabs, pages } = tabsOf(navigation);
  const index = tabs?.routes.findIndex((route) => route.name === name) ?? -1;
  if (tabs?.index !== 0 || index < 1 || pages < 1) return false;

  const [home, tab] = [tabs.routes[0], tabs.routes[index]].map((route) => ({
    type: 'route',
    key: route?.key,
  }));
  change(navigation, (now) => ({
    ...now,
    index,
    routes: now.routes.map((route) => (route.name === name ? { ...route, params } : route)),
    history: [tab],
  }));
  const stop = navigation.addListener('state', () => {
    stop();
    setTimeout(() => change(navigation, (now) => ({ ...now, history: [home, tab] })));
  });
  navigation.dispatch(StackActions.pop(pages));
  return true;
}
