import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Svg } from '@/platform/svg';
import { accessibleOnIos } from './accessibleOnIos';

type CircleProgressBarProps = {
  /** How much of the ring is filled, from 0 to 100. */
  percent: number;
  radius: number;
  /** The thickness of the ring. */
  borderWidth: number;
  color: string;
  /** The colour of the rest of the ring. */
  shadowColor: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function CircleProgressBar({
  percent,
  radius,
  borderWidth,
  ...props
}: CircleProgressBarProps) {
  const { color, shadowColor, children, style } = props;
  const side = radius * 2;
  const share = Math.min(Math.max(percent, 0), 100) / 100;
  const ring = { cx: radius, cy: radius, fill: 'none', r: radius - borderWidth / 2 };
  const length = 2 * Math.PI * ring.r;
  return (
    <View style={[styles.ring, { height: side, width: side }, style]}>
      {/* Only the drawing: children inside the ring may be buttons. */}
      <View
        {...accessibleOnIos}
        role="progressbar"
        aria-label={`${Math.round(percent)} %`}
        aria-valuenow={Math.round(percent)}
        style={styles.drawing}
      >
        <Svg width={side} height={side}>
          <Circle {...ring} stroke={shadowColor} strokeWidth={borderWidth} />
          {share > 0 && (
            <Circle
              {...ring}
              stroke={color}
              strokeWidth={borderWidth}
              strokeLinecap="round"
              strokeDasharray={`${length * share} ${length}`}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  // Turned so that the arc starts at the top.
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
