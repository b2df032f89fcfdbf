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
  // A screen that moves on as soon as it is drawn is a moment earlier than its own navigator.
  else queueMicrotask(() => dispatchOnceReady(action));
}

function navigate(name: RouteName, params?: object): void {
  // Back to an open screen; without params it keeps those that it was opened with.
  const options = { pop: true, merge: params === undefined };
  dispatch(CommonActions.navigate(name, params, options));
}

/** The tabs hold a Home too, which would answer in the place of the screen that holds the tabs. */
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

/** Opens one more of a screen that may be open already. */
export function push<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  dispatch(StackActions.push(name, params));
}

/** Opens a screen in the place of the one in front. */
export function replace<Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>): void {
  dispatch(StackActions.replace(name, params));
}

export function back(screens = 1): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(StackActions.pop(screens));
}

/** Leaves whatever lies above a screen that is open. */
export function backTo(name: RouteName): void {
  dispatch(StackActions.popTo(name, undefined, { merge: true }));
}

/** Leaves the screens in front, as far down as they are among these. */
export function leave(...names: RouteName[]): void {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const below = routes.findLastIndex(({ name }) => !names.includes(name as RouteName));
  back(routes.length - 1 - below);
}
