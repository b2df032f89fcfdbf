import type { AuthData } from './data';

/** Which of the app's four navigators is shown. */
export type Stage = 'signIn' | 'switching' | 'renewing' | 'app';

export function stageSelector({ auth }: { auth: { data: AuthData } }): Stage {
  const { accountChange, lookup, returning, isAuthenticated } = auth.data;
  if (accountChange?.kind === 'switching') return 'switching';
  // Look up the linked account's company first: it may use single sign-on.
  if (accountChange?.kind === 'renewing' && !lookup) return 'renewing';
  return isAuthenticated && !accountChange && !returning ? 'app' : 'signIn';
}
