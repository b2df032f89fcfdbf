import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { ROUTES, type RouteName } from '@/constants/routes';
import type { GivenParams } from './params';
import { openTabOverHome } from './tabOverHome';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** These exist as tabs only, so a screen above the tabs has to go through them. */
const TABS: readonly RouteName[] = [
  ROUTES.APP.BATTLES.HOME,
  ROUTES.APP.RANKING.HOME,
  ROUTES.APP.TOOLBOX.HOME,
];

function dispatchOnceReady(action: NavigationAction): void {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(action);
    return;
  }
  const stop = navigationRef.addListener('ready', () => {
    stop();
    navigationRef.dispatch(action);
  });
}

function dispatch(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
  // A screen that navigates on its first render does so before its navigator is ready.
  else queueMicrotask(() => dispatchOnceReady(action));
}

function navigate(name: RouteName, params?: object): void {
  // `pop` returns to a screen that is open. Without new params it keeps its own.
  const options = { pop: true, merge: params === undefined };
  dispatch(CommonActions.navigate(name, params, options));
}

/** Targets the root navigator: the tabs contain a Home too, which would take the action. */
function navigateToTab(name: RouteName, params?: object): void {
  if (openTabOverHome(navigationRef, name, params)) return;
  const action = CommonActions.navigate(
    ROUTES.APP.HOME.HOME,
    { screen: name, params },
    { pop: true },
  );
  dispatch({ ...action, target: navigationRef.getRootState()?.key });
}

/** Opens a screen, or returns to it when it is open already. Reaches the tabs from anywhere. */
export function go<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  if (TABS.includes(name)) navigateToTab(name, params);
  else navigate(name, params);
}

/** Opens a tab that shares its name with a screen of the stack: Home, or the catalogue. */
export function goToTab<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  navigateToTab(name, params);
}

/** Opens a screen on top, even if it is already open. */
export function push<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  dispatch(StackActions.push(name, params));
}

export function replace<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  dispatch(StackActions.replace(name, params));
}

export function back(screens = 1): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(StackActions.pop(screens));
}

/** Returns to a screen that is open, and closes those above it. */
export function backTo(name: RouteName): void {
  dispatch(StackActions.popTo(name, undefined, { merge: true }));
}

/** Closes the screens in front, as long as they are in `names`. */
export function leave(...names: RouteName[]): void {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const below = routes.findLastIndex(({ name }) => !names.includes(name as RouteName));
  back(routes.length - 1 - below);
}
