/*
 * Covers its parent with a veil and a centred play icon while the video is paused, and renders
 * nothing while it plays.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';

/** Play icon over a paused video. */
export function LearningVideoPlayButton({ isPlay }: { isPlay: boolean }) {
  if (isPlay) return null;
  return (
    <View style={styles.veil}>
      <Icon name="play" size={SIZE} color={colors.white} filled />
    </View>
  );
}

/**
 * May stand below the component, which reads it only when rendering.
 */
const SIZE = 90;

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: shades.veil,
    justifyContent: 'center',
  },
});
