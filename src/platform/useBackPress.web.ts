import { useEffectEvent, useLayoutEffect } from 'react';
import { addLayer } from './browserBack';
import type { useBackPress as native } from './useBackPress';

export const useBackPress: typeof native = (onBack) => {
  const answer = useEffectEvent(() => onBack?.());
  const isAnswered = onBack !== undefined;
  // A layout effect, so that Back works as soon as the layer is visible.
  useLayoutEffect(() => (isAnswered ? addLayer(() => answer()) : undefined), [isAnswered]);
};
