import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** The last answer of the device: later components must not move while they wait for theirs. */
let lastAnswer = false;

const users = new Set<(answer: boolean) => void>();
let isListening = false;

function hear(answer: boolean) {
  lastAnswer = answer;
  for (const tell of users) tell(answer);
}

/** Adds one listener for all: React Native for Web removes the wrong one if several are alike. */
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
