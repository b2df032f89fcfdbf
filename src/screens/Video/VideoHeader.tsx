import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_WIDTH } from '@/components/layout/measures';
import type { VideoHandle } from '@/components/Media/Video';
import type { TextKey } from '@/localization/texts/types';
import type { VideoItem } from '@/records/video';
import { colors } from '@/theme/theme';
import { LearningVideoProgress, PROGRESS } from './LearningVideoProgress';
import { SimulatedPlayer } from './SimulatedPlayer';
import type { Playback } from './usePlayback';
import { VideoStage } from './VideoStage';
import { VideoStatus } from './VideoStatus';

type VideoHeaderProps = {
  url: string | undefined;
  poster: string | undefined;
  video: VideoItem | null | undefined;
  views: number | undefined;
  duration: number;
  playback: Playback;
  ref: Ref<VideoHandle>;
  hasPlayer: boolean;
  fault: TextKey | undefined;
  onRetry: () => void;
  /** Whether nothing is shown below the video. */
  isAlone: boolean;
};

/** Half of the screen; in landscape more, to show the whole video in a large size. */
function useStageHeight() {
  const { width, height } = useWindowDimensions();
  const picture = (Math.min(width, MAX_WIDTH) * 9) / 16;
  return Math.max(height / 2, Math.min(picture, height - PROGRESS));
}

/** A video with its progress bar, or the reason why there is none. */
export function VideoHeader({ ref, playback, isAlone, hasPlayer, ...props }: VideoHeaderProps) {
  const { url, video, duration } = props;
  const { bottom } = useSafeAreaInsets();
  const height = useStageHeight();
  const place = isAlone ? { flexGrow: 1, paddingBottom: bottom } : { height: height + PROGRESS };
  return (
    <View style={[styles.head, place]}>
      {url ? (
        <>
          {hasPlayer ? (
            <VideoStage
              {...playback.video}
              ref={ref}
              source={url}
              poster={props.poster}
              views={props.views}
              onPress={playback.press}
              style={styles.stage}
            />
          ) : (
            <SimulatedPlayer
              {...playback.video}
              position={playback.position}
              duration={duration}
              onPress={playback.press}
              style={styles.stage}
            />
          )}
          <LearningVideoProgress
            chapters={video?.sections ?? []}
            duration={duration}
            progress={playback.position}
            goToChapter={playback.goToChapter}
            onFullScreen={playback.enterFullScreen}
          />
        </>
      ) : (
        <VideoStatus fault={props.fault} onRetry={props.onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.black },
  stage: { flex: 1 },
});
