import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Answers Back, of phones and browsers, which would leave the whole screen otherwise. */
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
