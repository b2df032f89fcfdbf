import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts, theme } from '@/theme/theme';

type WheelBubbleProps = {
  /** The prize; undefined until the wheel has stopped. */
  title: string | undefined;
  /** Rotation of the wheel, in degrees. */
  angle: Animated.Value;
  /** Width of a segment, in degrees. */
  segment: number;
};

/** Each passing edge of a segment pushes the pointer aside, then lets it swing back. */
const flap = (angle: Animated.Value, segment: number) =>
  Animated.modulo(Animated.subtract(angle, segment / 2), segment).interpolate({
    inputRange: [0, segment / 2, segment],
    outputRange: ['-35deg', '0deg', '0deg'],
  });

/** Invites the member to turn the wheel, then names the prize. Its pointer marks the segment. */
export function WheelBubble({ title, angle, segment }: WheelBubbleProps) {
  const { t } = useTexts();
  return (
    <View style={styles.whole}>
      <LiveRegion text={title} style={styles.box}>
        <Image source={pictures.wheel_tooltip_deco_1} style={[styles.corner, styles.upper]} />
        <Image source={pictures.wheel_tooltip_deco_1} style={[styles.corner, styles.lower]} />
        {title !== undefined && <Image source={pictures.wheel_tooltip} style={styles.picture} />}
        <Text numberOfLines={3} style={styles.text}>
          {title ?? t('home_wheel_bubble_message')}
        </Text>
      </LiveRegion>
      <Animated.View style={[styles.pointer, { transform: [{ rotate: flap(angle, segment) }] }]}>
        <Image source={pictures.picker_wheel} contentFit="contain" style={styles.needle} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { alignItems: 'center', marginBottom: -26, pointerEvents: 'none', zIndex: 1 },
  box: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    gap: 4,
    height: 112,
    justifyContent: 'center',
    paddingHorizontal: 16,
    width: 220,
  },
  corner: { height: 34, position: 'absolute', width: 34 },
  upper: { right: -10, top: -10 },
  lower: { bottom: -10, left: -10 },
  picture: { height: 40, width: 40 },
  text: {
    color: colors.black,
    fontFamily: fonts.gilroy.black,
    fontSize: 16,
    lineHeight: 20,
    textAlign: 'center',
  },
  pointer: { marginTop: -8, transformOrigin: 'top' },
  needle: { height: 48, width: 32 },
});
