import type { AuthState } from './auth';

/** Which of the app's four navigators the account's state asks for. */
export type Stage = 'signIn' | 'switching' | 'renewing' | 'app';

export function stageSelector({ auth }: { auth: AuthState }): Stage {
  const { available, data } = auth;
  const { isFromProfileLoginGetStore, profileAddOtherAccountAvailable } = available;
  if (isFromProfileLoginGetStore || profileAddOtherAccountAvailable) return 'signIn';
  if (data.mainUser) return 'switching';
  if (available.profileLoginOtherAccountAvailable) return 'renewing';
  return data.isAuthenticated ? 'app' : 'signIn';
}
