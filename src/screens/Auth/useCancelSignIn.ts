import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/**
 * Whoever goes back from a sign-in gives it up: an answer that still comes lets nobody in, and the
 * next member starts with empty fields.
 */
export function useCancelSignIn(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    const giveUp = () => dispatch(actions.auth.disableChangeAccount(null));
    return navigation.addListener('beforeRemove', giveUp);
  }, [dispatch, navigation]);
}
