import { StyleSheet } from 'react-native';
import type * as native from './keyframes';
import { NoReplayView } from './NoReplayView';

type Step = { transform?: readonly object[] };
type Move = { animationName?: Record<string, Step> };

/** Browsers have CSS animations, and don't need the library that phones use for them. */
export const AnimatedView = NoReplayView as unknown as typeof native.AnimatedView;

/** The transform as CSS. React Native for Web converts all other styles itself. */
function transformOf(entries: readonly object[]): string {
  const words = entries.flatMap(Object.entries).map(([name, value]) => {
    const isLength = typeof value === 'number' && !name.startsWith('scale');
    return `${name}(${value}${isLength ? 'px' : ''})`;
  });
  return words.join(' ');
}

function toBrowser({ animationName = {}, ...style }: Move): object {
  const steps = Object.entries(animationName).map(([at, { transform, ...step }]) => [
    at,
    transform ? { ...step, transform: transformOf(transform) } : step,
  ]);
  return { ...style, animationKeyframes: Object.fromEntries(steps) };
}

export const keyframes = ((moves: Record<string, Move>) =>
  StyleSheet.create(
    Object.fromEntries(Object.entries(moves).map(([name, move]) => [name, toBrowser(move)])),
  )) as unknown as typeof native.keyframes;
