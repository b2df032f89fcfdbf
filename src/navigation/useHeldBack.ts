import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

/**
 * For a screen with a way out of its own: a phone's Back button, or a browser's, does nothing but
 * `onBack`, and a swipe from the edge, which nobody hears of before it has closed the screen, does
 * nothing at all.
 */
export function useHeldBack(onBack?: () => void, isHeld = true): void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const answer = useEffectEvent(() => onBack?.());
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!isHeld || event.data.action.type !== 'GO_BACK') return;
        event.preventDefault();
        answer();
      }),
    [navigation, isHeld],
  );
}
