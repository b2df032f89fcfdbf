import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Leaving a sign-in page, or returning to it, cancels the sign-in: somebody else may hold the device
 * when a late answer comes. Once the page is closed, its fields start empty.
 */
export function useCancelSignIn(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    const giveUp = () => dispatch(actions.auth.endSignIn());
    return navigation.addListener('beforeRemove', giveUp);
  }, [dispatch, navigation]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the page is left or returned to
  useEffect(() => {
    void dispatch(actions.auth.cancelLogin());
  }, [isFocused]);
}
