import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { RETURN_PATH } from '@/constants/singleSignOn';
import { signOnStep } from './deepLink';

/** The sign-in step to open when the member returns from the company's own sign-in page. */
function returnStep() {
  const [folder, rest] = location.pathname.split(RETURN_PATH);
  if (rest === undefined) return undefined;
  const step = signOnStep(location.search);
  // The link only works once: remove it, so that a reload begins at the first step.
  history.replaceState(null, '', folder);
  return { routes: [{ name: ROUTES.AUTH.CODE }, step] };
}

/** Number of screens above the tabs, or above the first step. */
function screensAbove(routes: readonly { name: string }[]): number {
  const tabsIndex = routes.findLastIndex(({ name }) => name === ROUTES.APP.HOME.HOME);
  return routes.length - 1 - Math.max(0, tabsIndex);
}

/**
 * Makes the browser's Back return to the previous screen. The address only contains the number of
 * open screens, which is needed to go back over several at once. Params must not be in it: they
 * hold whole records and, for the registration, a password.
 */
export const webHistory: LinkingOptions<ParamListBase> | undefined =
  Platform.OS === 'web'
    ? {
        prefixes: [],
        getPathFromState({ routes }) {
          const above = screensAbove(routes);
          return above > 0 ? `${location.pathname}?${above}` : location.pathname;
        },
        getStateFromPath: returnStep,
      }
    : undefined;
