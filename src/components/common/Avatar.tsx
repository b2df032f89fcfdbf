import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Image } from './Image';
import { type MaybePressed, PressableFrame } from './PressableFrame';
import { Spinner } from './Spinner';
import { shades } from './shades';

type AvatarProps = MaybePressed & {
  size: number;
  source: number | string | null | undefined;
  /** Shows the whole picture, not its middle only. */
  normalSize?: boolean;
  backgroundColor?: string | undefined;
  loading?: boolean;
  colorLoading?: string;
  style?: StyleProp<ViewStyle>;
};

/** A member's or a shop's picture in a circle. */
export function Avatar({ size, source, normalSize = false, ...props }: AvatarProps) {
  const { backgroundColor = colors.white, loading, colorLoading, style, ...frame } = props;
  const round = { borderRadius: size / 2, height: size, width: size };
  return (
    <PressableFrame {...frame} activeOpacity={0.3} style={[round, styles.shadow, style]}>
      <View style={[round, styles.clip, { backgroundColor }]}>
        <Image
          source={source}
          fallback={
            <View style={styles.nobody}>
              <Icon name="user" size={size / 2} color={colors.grey} />
            </View>
          }
          style={normalSize ? styles.whole : styles.middle}
        />
        {loading && (
          <View style={styles.veil}>
            <Spinner color={colorLoading} on={colors.black} />
          </View>
        )}
      </View>
    </PressableFrame>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: shades.avatarShadow },
  clip: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  whole: { height: '100%', width: '100%' },
  nobody: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  middle: { height: '180%', width: '180%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: shades.veil,
    justifyContent: 'center',
  },
});
