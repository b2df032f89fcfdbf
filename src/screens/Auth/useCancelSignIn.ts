import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Leaving a sign-in page cancels the sign-in: a late answer is ignored, and the fields start empty.
 */
export function useCancelSignIn(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    const giveUp = () => dispatch(actions.auth.disableChangeAccount(null));
    return navigation.addListener('beforeRemove', giveUp);
  }, [dispatch, navigation]);
}
