import type { ComponentType } from 'react';
import { ROUTES } from '@/constants/routes';
import { LoadingLoginStack } from '@/screens/Loading/LoadingLoginStack';
import { ProfileLoadingStack } from '@/screens/Loading/ProfileLoadingStack';
import { type Stage, stageSelector } from '@/state/auth/stage';
import { useAppSelector } from '@/state/store';
import { lazyScreen } from './lazyScreen';
import { ScreenStack } from './stack';
import { UpdateRequired } from './UpdateRequired';
import { useArrivals } from './useArrivals';

const { LOADING_LOGIN_STACK, PROFILE_LOADING_STACK } = ROUTES.APP;

function LoginLoadingNavigator() {
  const screens = { [LOADING_LOGIN_STACK]: { component: LoadingLoginStack } };
  return <ScreenStack screens={screens} first={LOADING_LOGIN_STACK} />;
}

function ProfileLoadingNavigator() {
  const screens = { [PROFILE_LOADING_STACK]: { component: ProfileLoadingStack } };
  return <ScreenStack screens={screens} first={PROFILE_LOADING_STACK} />;
}

/** Each in files of its own: nobody needs both at once. */
const AuthNavigator = lazyScreen(() => import('./AuthNavigator'));
const AppNavigator = lazyScreen(() => import('./AppNavigator'));

const navigators: Record<Stage, ComponentType<object>> = {
  signIn: AuthNavigator,
  switching: LoginLoadingNavigator,
  renewing: ProfileLoadingNavigator,
  app: AppNavigator,
};

/** Shows the navigator that the account's state asks for, and the news of a required update. */
export function Navigation() {
  useArrivals();
  const Navigator = navigators[useAppSelector(stageSelector)];
  return (
    <>
      <Navigator />
      <UpdateRequired />
    </>
  );
}
