import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';

/**
 * Lets the browser's Back walk the screens. The address stays as it is: params hold whole records,
 * and a password on its way to the registration.
 */
export const webHistory: LinkingOptions<ParamListBase> | undefined =
  Platform.OS === 'web'
    ? {
        prefixes: [],
        getPathFromState: () => location.pathname,
        getStateFromPath: () => undefined,
      }
    : undefined;
