import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';

/**
 * Leaving a sign-in page, or returning to it, cancels the sign-in: somebody else may hold the device
 * when a late answer comes. Once the page is closed, its fields start empty.
 */
export function useCancelSignIn(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ auth }) => auth.data.isAuthenticated);
  useEffect(() => {
    const giveUp = () => dispatch(actions.auth.disableChangeAccount(null));
    return navigation.addListener('beforeRemove', giveUp);
  }, [dispatch, navigation]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the page is left or returned to
  useEffect(() => {
    // A member who adds another account still waits for answers to the open one.
    if (!isSignedIn) void dispatch(actions.auth.cancelLogin());
  }, [isFocused]);
}
