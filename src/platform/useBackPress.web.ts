import { useEffectEvent, useLayoutEffect } from 'react';
import { addLayer } from './browserBack';
import type { useBackPress as native } from './useBackPress';

export const useBackPress: typeof native = (onBack) => {
  const answer = useEffectEvent(() => onBack?.());
  const isAnswered = onBack !== undefined;
  // Before the layer is seen: whoever sees it may press Back.
  useLayoutEffect(() => (isAnswered ? addLayer(() => answer()) : undefined), [isAnswered]);
};
