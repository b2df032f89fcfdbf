import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { ROUTES } from '@/constants/routes';
import { LoadingLoginStack } from '@/screens/Loading/LoadingLoginStack';
import { ProfileLoadingStack } from '@/screens/Loading/ProfileLoadingStack';
import { type Stage, stageSelector } from '@/state/auth/stage';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { FailedPage, type FailedPageProps } from './FailedPage';
import { lazyScreen } from './lazyScreen';
import { ScreenStack } from './stack';
import { UpdateRequired } from './UpdateRequired';
import { useIncomingLinks } from './useIncomingLinks';

const { LOADING_LOGIN_STACK, PROFILE_LOADING_STACK } = ROUTES.APP;

function LoginLoadingNavigator() {
  const screens = { [LOADING_LOGIN_STACK]: { component: LoadingLoginStack } };
  return <ScreenStack screens={screens} first={LOADING_LOGIN_STACK} />;
}

function ProfileLoadingNavigator() {
  const screens = { [PROFILE_LOADING_STACK]: { component: ProfileLoadingStack } };
  return <ScreenStack screens={screens} first={PROFILE_LOADING_STACK} />;
}

/** If the sign-in can't load, a signed-in member returns to the open account. */
function NoSignIn(props: FailedPageProps) {
  const notice = useNotice();
  const { dispatch } = useAppStore();
  const isSignedIn = useAppSelector(({ auth }) => auth.data.isAuthenticated);
  const turnBack = useEffectEvent(() => {
    dispatch(actions.auth.endAccountChange());
    notice('popup_internet');
  });
  useEffect(() => {
    if (isSignedIn) turnBack();
  }, [isSignedIn]);
  return isSignedIn ? null : <FailedPage {...props} />;
}

/** Loaded separately, as nobody needs both at once. */
const AuthNavigator = lazyScreen(() => import('./AuthNavigator'), NoSignIn);
const AppNavigator = lazyScreen(() => import('./AppNavigator'));

const navigators: Record<Stage, ComponentType<object>> = {
  signIn: AuthNavigator,
  switching: LoginLoadingNavigator,
  renewing: ProfileLoadingNavigator,
  app: AppNavigator,
};

/** Shows the navigator for the account's state, and a dialog if an update is required. */
export function Navigation() {
  useIncomingLinks();
  const stage = useAppSelector(stageSelector);
  const Navigator = navigators[stage];

  return (
    <>
      <Navigator />
      <UpdateRequired />
    </>
  );
}
