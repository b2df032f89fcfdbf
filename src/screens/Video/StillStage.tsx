import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { LearningVideoPlayButton } from './LearningVideoPlayButton';
import type { Playback } from './usePlayback';

type StillStageProps = Pick<Playback['video'], 'isPlaying' | 'onProgress'> & {
  duration: number;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** In the place of a video: its clock runs, and no picture is shown. */
export function StillStage({ isPlaying, onProgress, duration, onPress, style }: StillStageProps) {
  const { t } = useTexts();
  const seconds = useRef(0);
  const tick = useEffectEvent(() => {
    if (seconds.current < duration) seconds.current += 1;
    onProgress(seconds.current, duration);
  });
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isPlaying]);
  return (
    <Pressable
      label={t(isPlaying ? 'common_pause' : 'common_play')}
      onPress={onPress}
      activeOpacity={1}
      style={[styles.stage, style]}
    >
      <LearningVideoPlayButton isPlay={isPlaying} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ stage: { backgroundColor: colors.black } });
