import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Makes Back call `onBack` instead of leaving the screen, on phones and in browsers. */
export function useBackPress(onBack: (() => void) | undefined): void {
  const answer = useEffectEvent(() => onBack?.());
  const isAnswered = onBack !== undefined;
  useEffect(() => {
    if (!isAnswered) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => subscription.remove();
  }, [isAnswered]);
}
