import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { LearningVideoPlayButton } from './LearningVideoPlayButton';
import type { Playback } from './usePlayback';

type SimulatedPlayerProps = Pick<Playback['video'], 'isPlaying' | 'onProgress' | 'onEnd'> & {
  /** Current position in the video, in seconds. */
  position: number;
  duration: number;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** Replaces the player: the video's clock runs, but no picture is shown. */
export function SimulatedPlayer({ isPlaying, position, duration, ...props }: SimulatedPlayerProps) {
  const { t } = useTexts();
  const tick = useEffectEvent(() => {
    if (position + 1 < duration) props.onProgress(position + 1, duration);
    else props.onEnd();
  });
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isPlaying]);
  return (
    <Pressable
      label={t(isPlaying ? 'common_pause' : 'common_play')}
      onPress={props.onPress}
      activeOpacity={1}
      style={[styles.stage, props.style]}
    >
      <LearningVideoPlayButton isPlay={isPlaying} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ stage: { backgroundColor: colors.black } });
