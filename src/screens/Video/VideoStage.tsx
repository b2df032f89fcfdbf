import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import type { VideoHandle, VideoProps } from '@/components/Media/Video';
import { VideoFrame } from '@/components/Media/VideoFrame';
import { ViewCount } from '@/components/Media/ViewCount';
import { useTexts } from '@/localization/useTexts';
import { LearningVideoPlayButton } from './LearningVideoPlayButton';

type VideoStageProps = Omit<VideoProps, 'ref' | 'contentFit' | 'style'> & {
  poster: string | undefined;
  /** Number of views. Undefined or 0: not shown. */
  views: number | undefined;
  onPress: () => void;
  ref: Ref<VideoHandle>;
  style: StyleProp<ViewStyle>;
};

/** A video that a press anywhere starts and stops. */
export function VideoStage({ views, onPress, style, ...video }: VideoStageProps) {
  const { t } = useTexts();
  return (
    <VideoFrame {...video} contentFit="contain" style={style}>
      <Pressable
        label={t(video.isPlaying ? 'common_pause' : 'common_play')}
        onPress={onPress}
        activeOpacity={1}
        fillsFrame
        style={StyleSheet.absoluteFill}
      >
        <LearningVideoPlayButton isPlay={video.isPlaying} />
      </Pressable>
      {views ? (
        <View style={styles.dusk}>
          <ViewCount views={views} style={styles.views} />
        </View>
      ) : null}
    </VideoFrame>
  );
}

const styles = StyleSheet.create({
  dusk: {
    backgroundImage: 'linear-gradient(to bottom, transparent, rgba(0, 0, 0, 0.8))',
    bottom: 0,
    height: 80,
    justifyContent: 'flex-end',
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  views: { alignSelf: 'flex-end', paddingBottom: 8, paddingRight: 20 },
});
