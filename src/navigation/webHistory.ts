import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { RETURN_PATH } from '@/constants/singleSignOn';

/** The step that a member has come back to from the company's own sign-in page. */
function returnStep() {
  const [folder, rest] = location.pathname.split(RETURN_PATH);
  if (rest === undefined) return undefined;
  const values = new URLSearchParams(location.search);
  // The link is good for once: a reload begins at the first step.
  history.replaceState(null, '', folder);
  const params = { isAndroidRedirection: values.get('code'), state: values.get('state') };
  return { routes: [{ name: ROUTES.AUTH.CODE }, { name: ROUTES.AUTH.LOADINGSSO, params }] };
}

/**
 * Lets the browser's Back walk the screens. The address stays as it is: params hold whole records,
 * and a password on its way to the registration.
 */
export const webHistory: LinkingOptions<ParamListBase> | undefined =
  Platform.OS === 'web'
    ? {
        prefixes: [],
        getPathFromState: () => location.pathname,
        getStateFromPath: returnStep,
      }
    : undefined;
