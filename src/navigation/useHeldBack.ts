import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** For a screen with a way out of its own: a phone's Back button, or a browser's, does nothing. */
export function useHeldBack(): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type === 'GO_BACK') event.preventDefault();
      }),
    [navigation],
  );
}
