import { type ComponentProps, type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/common/Button';
import { Image } from '@/components/common/Image';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Spinner } from '@/components/common/Spinner';
import { shades } from '@/components/common/shades';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useConnection } from '@/components/common/useConnection';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useHasElapsed } from '@/utils/useHasElapsed';
import { useIsStable } from '@/utils/useIsStable';
import { useTimeout } from '@/utils/useTimeout';
import { Video, type VideoHandle, type VideoProps } from './Video';

type VideoFrameProps = VideoProps & {
  /** Picture shown until the video starts. */
  poster?: string | null | undefined;
  /** Style of the video inside its frame; it may be animated. */
  videoStyle?: ComponentProps<typeof Animated.View>['style'];
  /** Drawn over the video, unless it has failed. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Shorter waits show no spinner. */
const SPINNER_DELAY_MS = 700;
const TIMEOUT_MS = 20_000;

/** A video with its poster, spinner and error message. */
export function VideoFrame(props: VideoFrameProps) {
  const { poster, videoStyle, children, ref, style, ...video } = props;
  const player = useRef<VideoHandle>(null);
  const [attempt, setAttempt] = useState(0);
  const [hasBegun, setHasBegun] = useState(false);
  // Keep the poster a moment longer: browsers report the first frame before they draw it.
  const isDrawn = useIsStable(hasBegun) && hasBegun;
  const [isWaiting, setIsWaiting] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const position = useRef(0);
  /** Position at which a retry resumes, in seconds. */
  const start = useRef(0);

  function retry() {
    start.current = position.current;
    setAttempt(attempt + 1);
    setHasFailed(false);
    setIsWaiting(true);
  }

  useBackOnline(() => hasFailed && retry());

  useImperativeHandle(ref, () => ({
    // If the video has failed, retry first.
    enterFullScreen: () => (hasFailed ? retry() : player.current?.enterFullScreen()),
    seek: (to) => player.current?.seek(to),
  }));

  return (
    <View style={[styles.frame, style]}>
      {!isDrawn && <Image source={poster} contentFit="cover" style={StyleSheet.absoluteFill} />}
      {!hasFailed && (
        <Animated.View key={attempt} style={videoStyle ?? StyleSheet.absoluteFill}>
          <Video
            {...video}
            ref={player}
            onFirstFrame={(size) => {
              setHasBegun(true);
              setIsWaiting(false);
              if (start.current) player.current?.seek(start.current);
              start.current = 0;
              video.onFirstFrame?.(size);
            }}
            onProgress={(now, duration) => {
              position.current = now;
              video.onProgress?.(now, duration);
            }}
            onWaiting={setIsWaiting}
            onFailure={() => {
              setHasFailed(true);
              video.onFailure?.();
            }}
            style={styles.video}
          />
        </Animated.View>
      )}
      {hasFailed ? <Fault onRetry={retry} /> : children}
      {!hasFailed && isWaiting && video.isPlaying && (
        <Waiting key={`waiting ${attempt}`} onEnd={() => setHasFailed(true)} />
      )}
    </View>
  );
}

function Waiting({ onEnd }: { onEnd: () => void }) {
  const isLong = useHasElapsed(SPINNER_DELAY_MS);
  useTimeout(TIMEOUT_MS, true, onEnd);

  return (
    isLong && (
      <View style={[styles.over, styles.passive]}>
        <Spinner size="large" color={colors.white} on={colors.black} style={styles.spinner} />
      </View>
    )
  );
}

function Fault({ onRetry }: { onRetry: () => void }) {
  const { t } = useTexts();
  const { isOffline } = useConnection();
  return (
    <View style={[styles.over, styles.fault]}>
      <LiveRegion text={t(isOffline ? 'popup_internet' : 'common_error')} textStyle={styles.news} />
      <Button label={t('common_retry')} onPress={onRetry} padding={12} />
    </View>
  );
}

const styles = StyleSheet.create({
  video: { height: '100%', width: '100%' },
  frame: { backgroundColor: colors.black, overflow: 'hidden' },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: 12,
    justifyContent: 'center',
    padding: 20,
  },
  passive: { pointerEvents: 'none' },
  spinner: { backgroundColor: shades.veil, borderRadius: 30, padding: 8 },
  fault: { backgroundColor: shades.veil },
  news: { color: colors.white, textAlign: 'center' },
});
