import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { RETURN_PATH } from '@/constants/singleSignOn';
import { signOnStep } from './deepLink';

/** The step that a member has come back to from the company's own sign-in page. */
function returnStep() {
  const [folder, rest] = location.pathname.split(RETURN_PATH);
  if (rest === undefined) return undefined;
  const step = signOnStep(location.search);
  // The link is good for once: a reload begins at the first step.
  history.replaceState(null, '', folder);
  return { routes: [{ name: ROUTES.AUTH.CODE }, step] };
}

/** How many screens lie over the tabs, or over the first step. */
function screensAbove(routes: readonly { name: string }[]): number {
  const ground = routes.findLastIndex(({ name }) => name === ROUTES.APP.HOME.HOME);
  return routes.length - 1 - Math.max(0, ground);
}

/**
 * Lets the browser's Back walk the screens. The address tells their number, by which the way back is
 * found when several are closed at once, and nothing else: params hold whole records, and a password
 * on its way to the registration.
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
