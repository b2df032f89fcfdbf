import { Animated } from 'react-native';
import { useAnimatedSize } from '@/utils/useAnimatedSize';

const SMALL = 12;
const LARGE = 16;

type GrowingDotProps = { isCurrent: boolean; backgroundColor: string };

/** The dot of a page, larger while the page is shown. */
export function GrowingDot({ isCurrent, backgroundColor }: GrowingDotProps) {
  const side = useAnimatedSize(isCurrent ? LARGE : SMALL, 400);
  return (
    <Animated.View style={{ backgroundColor, borderRadius: LARGE, height: side, width: side }} />
  );
}
