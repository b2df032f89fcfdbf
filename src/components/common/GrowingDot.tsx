import { Animated } from 'react-native';
import { animations } from '@/utils/stepper';
import { useGentleSize } from '@/utils/useGentleSize';

const { from, to } = animations.stepper.fadeIn;

type GrowingDotProps = { isCurrent: boolean; backgroundColor: string };

/** Stands for a page: larger while that is seen. */
export function GrowingDot({ isCurrent, backgroundColor }: GrowingDotProps) {
  const side = useGentleSize(isCurrent ? to.width : from.width, 400);
  return (
    <Animated.View
      style={{ backgroundColor, borderRadius: to.borderRadius, height: side, width: side }}
    />
  );
}
