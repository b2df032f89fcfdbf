import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** The device's last answer: what appears later must not move until the next one is in. */
let lastAnswer = false;

/** Whether the member has asked the device for less movement. */
export function useReducedMotion(): boolean {
  const [isReduced, setIsReduced] = useState(lastAnswer);
  useEffect(() => {
    function hear(answer: boolean) {
      lastAnswer = answer;
      setIsReduced(answer);
    }
    AccessibilityInfo.isReduceMotionEnabled().then(hear, () => undefined);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', hear);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
