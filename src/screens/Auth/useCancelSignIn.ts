import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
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
  const wasFocused = useRef(isFocused);
  useEffect(() => {
    const giveUp = () => dispatch(actions.auth.endSignIn());
    return navigation.addListener('beforeRemove', giveUp);
  }, [dispatch, navigation]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the page is left or returned to
  useEffect(() => {
    if (wasFocused.current !== isFocused) void dispatch(actions.auth.cancelLogin());
    wasFocused.current = isFocused;
  }, [isFocused]);
}
