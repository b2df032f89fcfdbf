import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** The device's last answer: what appears later must not move until the next one is in. */
let lastAnswer = false;

const users = new Set<(answer: boolean) => void>();
let isListening = false;

function hear(answer: boolean) {
  lastAnswer = answer;
  for (const tell of users) tell(answer);
}

/** Once for all: React Native for Web takes the wrong listener away where several are alike. */
function listen() {
  if (isListening) return;
  isListening = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', hear);
}

/** Whether the member has asked the device for less movement. */
export function useReducedMotion(): boolean {
  const [isReduced, setIsReduced] = useState(lastAnswer);
  useEffect(() => {
    users.add(setIsReduced);
    listen();
    AccessibilityInfo.isReduceMotionEnabled().then(hear, () => undefined);
    return () => void users.delete(setIsReduced);
  }, []);
  return isReduced;
}
