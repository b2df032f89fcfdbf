import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import type { VideoHandle } from '@/components/Media/Video';
import { VideoFrame } from '@/components/Media/VideoFrame';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { type CollapsingHeader, interpolate, keepCentered } from './collapse';
import { fullSize } from './geometry';
import type { useVideoControls } from './useVideoControls';

export interface VideoReports {
  /** Called with the current position, in percent of the video's length. */
  onProgress: (percent: number) => void;
  onEnd: () => void;
}

type VideoPageProps = VideoReports & {
  source: string;
  poster: string | undefined;
  /** Whether this is the visible page of the header. */
  isSeen: boolean;
  controls: ReturnType<typeof useVideoControls>;
  startsFull: boolean;
  header: CollapsingHeader;
  ratio: number;
  onRatio: (ratio: number) => void;
  ref: Ref<Pick<VideoHandle, 'enterFullScreen'>>;
};

/** The page with the video, first in a lesson's header. */
export function VideoPage({ ref, header, ratio, controls, ...props }: VideoPageProps) {
  const { t } = useTexts();
  const { isPaused, isMuted } = controls;
  const video = useRef<VideoHandle>(null);
  const { width, height, stripScale } = fullSize(header, ratio);

  function enterFullScreen() {
    controls.listen();
    video.current?.enterFullScreen();
  }
  useImperativeHandle(ref, () => ({ enterFullScreen }));

  // Enter full screen with the first frame: before that, an iPhone may still be animating the page.
  const isFocused = useIsFocused();
  const isDue = useRef(props.startsFull);
  function begin(size: { width: number; height: number } | null) {
    if (size) props.onRatio(size.width / size.height);
    if (isDue.current && isFocused) enterFullScreen();
    isDue.current = false;
  }

  return (
    <Animated.View style={{ transform: [{ translateY: keepCentered(header) }] }}>
      <VideoFrame
        ref={video}
        source={props.source}
        poster={props.poster}
        isPlaying={props.isSeen && !isPaused}
        isMuted={isMuted}
        loop
        onControl={controls.onControl}
        onFirstFrame={begin}
        onProgress={(position, duration) => props.onProgress((100 * position) / duration)}
        onEnd={props.onEnd}
        // The video shrinks while scrolling, until all of it fits into the strip.
        videoStyle={{
          height,
          left: (header.width - width) / 2,
          position: 'absolute',
          top: (header.height - height) / 2,
          transform: [{ scale: interpolate(header, [1, stripScale]) }],
          width,
        }}
        style={{ height: header.height, width: header.width }}
      >
        <Pressable
          label={t(isPaused ? 'common_play' : isMuted ? 'common_sound_on' : 'common_sound_off')}
          onPress={controls.press}
          activeOpacity={1}
          fillsFrame
          style={[StyleSheet.absoluteFill, styles.touch]}
        >
          {isPaused && (
            <View style={styles.play}>
              <Icon name="play" size={34} color={colors.white} filled />
            </View>
          )}
        </Pressable>
      </VideoFrame>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  touch: { alignItems: 'center', justifyContent: 'center' },
  play: { backgroundColor: shades.veil, borderRadius: 40, padding: 18 },
});
