import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentRef,
  type RefObject,
  type SyntheticEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { crossOrigin, useStream } from './stream';
import { useFullWindow } from './useFullWindow';
import type { Video as Native } from './Video';

type VideoEvent = SyntheticEvent<HTMLVideoElement>;

/** Uses the browser's video element directly: `expo-video` exposes less of it. */
export const Video: typeof Native = ({ source, isMuted, loop, ref, style, ...props }) => {
  const { t } = useTexts();
  const isPlaying = useIsFocused() && props.isPlaying;
  const stage = useRef<ComponentRef<typeof View>>(null);
  const video = useRef<HTMLVideoElement>(null);
  const full = useFullWindow(stage as unknown as RefObject<HTMLElement>, props.onFullScreen);
  useStream(video, source, props.onFailure);

  const play = useEffectEvent(() => {
    video.current?.play().catch(({ name }: Error) => {
      // Browsers block autoplay with sound, and some even without.
      if (name === 'NotAllowedError')
        props.onControl?.(isMuted ? { isPlaying: false } : { isMuted: true });
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refused sound is tried without it
  useEffect(() => {
    if (isPlaying) play();
    else video.current?.pause();
  }, [isPlaying, isMuted, source]);

  useEffect(() => {
    // Pause while another browser tab is in front.
    const onChange = () => {
      if (document.hidden) video.current?.pause();
      else if (isPlaying) play();
    };
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
  }, [isPlaying]);

  useImperativeHandle(ref, () => ({
    enterFullScreen: full.enter,
    seek(to) {
      if (video.current) video.current.currentTime = to;
    },
  }));

  const byHand = (now: boolean) => () => {
    if (full.isFull && !document.hidden && !video.current?.ended) {
      props.onControl?.({ isPlaying: now });
    }
  };

  return (
    <View style={style}>
      <View ref={stage} style={[styles.stage, full.isFull && styles.full]}>
        <video
          ref={video}
          crossOrigin={crossOrigin}
          muted={isMuted}
          playsInline
          controls={full.isFull}
          controlsList="nofullscreen nodownload noremoteplayback"
          disablePictureInPicture
          onLoadedData={({ currentTarget }: VideoEvent) => {
            const { videoWidth: width, videoHeight: height } = currentTarget;
            props.onFirstFrame?.(width && height ? { width, height } : null);
          }}
          onCanPlay={() => isPlaying && play()}
          onPlaying={() => props.onWaiting?.(false)}
          onWaiting={() => props.onWaiting?.(true)}
          onTimeUpdate={({ currentTarget: { currentTime, duration } }: VideoEvent) => {
            if (duration > 0 && duration < Number.POSITIVE_INFINITY) {
              props.onProgress?.(currentTime, duration);
            }
          }}
          onEnded={() => {
            props.onEnd?.();
            // With the `loop` attribute there would be no `ended` event.
            if (loop) play();
          }}
          onError={props.onFailure}
          onPlay={byHand(true)}
          onPause={byHand(false)}
          onVolumeChange={({ currentTarget: { muted } }: VideoEvent) => {
            if (muted !== isMuted) props.onControl?.({ isMuted: muted });
          }}
          style={{
            height: '100%',
            objectFit: full.isFull ? 'contain' : (props.contentFit ?? 'cover'),
            width: '100%',
          }}
        />
        {full.isFull && (
          <FeatherButton
            label={t('common_fullscreen_leave')}
            iconName="x"
            iconSize={30}
            size={45}
            color={colors.white}
            backgroundColor={shades.veil}
            onPress={full.leave}
            style={styles.leave}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  stage: { height: '100%', width: '100%' },
  full: { backgroundColor: colors.black },
  leave: { position: 'absolute', right: 15, top: 15 },
});
