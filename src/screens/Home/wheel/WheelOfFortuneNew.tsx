import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useButtonColors } from '@/components/common/useButtonColors';
import { useTexts } from '@/localization/useTexts';
import { Path, Svg } from '@/platform/svg';
import type { RawPrize } from '@/records/feed';
import { pictures } from '@/theme/pictures';
import { colors, fonts, theme } from '@/theme/theme';
import { pointsOf } from './pointsOf';

const SLICES = ['#00FFB2', '#7600FF', '#FC1D7B'] as const;

const colorOf = (index: number) => SLICES[index % SLICES.length] ?? SLICES[0];

const { wheel_battle, wheel_lesson, wheel_gift, wheel_ranking } = pictures;
const icons = new Map([
  ['battles_won', wheel_battle],
  ['battles_create', wheel_battle],
  ['lessons_medal', wheel_lesson],
  ['lessons_medal_upgrade', wheel_lesson],
  ['members_rewards', wheel_gift],
  ['achievements_create', wheel_ranking],
]);

/** Radii of the ring, in a drawing 200 units wide. */
const OUTER = 100;
const INNER = 40;

/** Path of one segment, centred at the top. */
function slice(segment: number) {
  // An arc of 360° would end where it begins, and not be drawn.
  const half = (Math.min(segment, 359.99) * Math.PI) / 360;
  const at = (radius: number, side: 1 | -1) =>
    `${side * radius * Math.sin(half)} ${-radius * Math.cos(half)}`;
  const large = segment > 180 ? 1 : 0;
  return `M${at(OUTER, -1)}A${OUTER} ${OUTER} 0 ${large} 1 ${at(OUTER, 1)}L${at(INNER, 1)}A${INNER} ${INNER} 0 ${large} 0 ${at(INNER, -1)}Z`;
}

type WheelOfFortuneNewProps = {
  prizes: readonly RawPrize[];
  size: number;
  angle: Animated.Value;
  /** The prize won, whose segment lights up. */
  won: RawPrize | undefined;
  onPress: () => void;
};

/** A wheel with one segment for each possible prize, labelled with its points. */
export function WheelOfFortuneNew({ prizes, size, angle, won, onPress }: WheelOfFortuneNewProps) {
  const { t } = useTexts();
  const { color: textColor, backgroundColor } = useButtonColors('primary');
  const segment = 360 / prizes.length;
  const shape = slice(segment);
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  const isLit = ({ idachievement }: RawPrize) => idachievement === won?.idachievement;
  return (
    <View style={[styles.disc, { borderRadius: size, height: size, width: size }]}>
      <Animated.View style={[styles.face, { transform: [{ rotate }] }]}>
        <Svg width="100%" height="100%" viewBox="-100 -100 200 200">
          {prizes.map((prize, index) => (
            <Path
              key={prize.idachievement}
              d={shape}
              transform={`rotate(${index * segment})`}
              fill={colorOf(index)}
              fillOpacity={isLit(prize) ? 1 : 0.35}
            />
          ))}
        </Svg>
        {prizes.map((prize, index) => {
          const shift = [{ rotate: `${index * segment}deg` }, { translateY: -size * 0.33 }];
          const dark = isLit(prize) ? legible(colors.black, colorOf(index), 4.5) : colors.black;
          return (
            <View
              key={prize.idachievement}
              style={[styles.label, { opacity: isLit(prize) ? 1 : 0.7, transform: shift }]}
            >
              <Text style={[styles.points, { color: dark }]}>{pointsOf(prize)}</Text>
              <Image source={icons.get(prize.code)} contentFit="contain" style={styles.icon} />
            </View>
          );
        })}
      </Animated.View>
      <View style={[styles.hub, { backgroundColor }]}>
        {won ? (
          <Text style={[styles.points, { color: textColor }]}>{pointsOf(won) ?? '✓'}</Text>
        ) : (
          <Icon name="rotate-cw" size={36} stroke={2.5} color={textColor} />
        )}
      </View>
      {!won && (
        <Pressable
          label={t('home_wheel_bubble_message')}
          onPress={onPress}
          style={[StyleSheet.absoluteFill, { borderRadius: size }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { backgroundColor: colors.white, boxShadow: theme.shadow, padding: 8 },
  face: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  label: { alignItems: 'center', gap: 2, position: 'absolute' },
  points: { fontFamily: fonts.gilroy.black, fontSize: 16 },
  icon: { height: 28, width: 28 },
  hub: {
    alignItems: 'center',
    borderRadius: 50,
    boxShadow: theme.shadow,
    height: 76,
    justifyContent: 'center',
    left: '50%',
    marginLeft: -38,
    marginTop: -38,
    position: 'absolute',
    top: '50%',
    width: 76,
  },
});
