import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { orientation } from '@/platform/orientation';
import { useTimeout } from '@/utils/useTimeout';

export interface VideoHandle {
  /** Opens the player's own full screen, which also allows landscape. */
  enterFullScreen: () => void;
  /** Jumps to a time, in seconds from the start. */
  seek: (to: number) => void;
}

export type VideoProps = {
  /** The address of an HLS playlist. */
  source: string;
  /** The video also pauses while another screen covers its own. */
  isPlaying: boolean;
  isMuted: boolean;
  loop?: boolean;
  /** Whether the video fills its area or fits into it. It is transparent until its first frame. */
  contentFit?: 'cover' | 'contain';
  /** Gets the video's natural size, or null if the stream doesn't tell it. */
  onFirstFrame?: (size: { width: number; height: number } | null) => void;
  /** Called a few times a second during playback, with times in seconds. */
  onProgress?: (position: number, duration: number) => void;
  /** Called at the end, and after each loop. */
  onEnd?: () => void;
  /** Called when buffering starts or ends. */
  onWaiting?: (isWaiting: boolean) => void;
  onFailure?: () => void;
  /**
   * Called when something else than the screen changes playback: the player's controls in full
   * screen, or a browser that blocks autoplay.
   */
  onControl?: (change: { isPlaying?: boolean; isMuted?: boolean }) => void;
  onFullScreen?: (isFull: boolean) => void;
  ref?: Ref<VideoHandle>;
  style?: StyleProp<ViewStyle>;
};

/** Longest pause of an iPhone between loops or on leaving full screen. */
const MAX_PAUSE_MS = 700;

function adjust(player: VideoPlayer, { isMuted, loop = false }: VideoProps) {
  player.muted = isMuted;
  player.loop = loop;
}

function seek(player: VideoPlayer, to: number) {
  player.currentTime = to;
}

/** Plays all videos of the app. It shows controls only in full screen. */
export function Video(props: VideoProps) {
  const { source, contentFit = 'cover', isMuted, loop, ref, style } = props;
  const isFocused = useIsFocused();
  const isPlaying = isFocused && props.isPlaying;
  const isIPhone = Platform.OS === 'ios';
  const view = useRef<VideoView>(null);
  const [isFull, setIsFull] = useState(false);
  /** The video has started or paused; a moment later we know whether the member did it. */
  const [turn, setTurn] = useState<object>();
  // Players are black before their first frame: hide them until then.
  const [hasFrame, setHasFrame] = useState(false);
  const player = useVideoPlayer({ uri: source, contentType: 'hls' }, (created) => {
    created.timeUpdateEventInterval = 0.25;
    adjust(created, props);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: these two are what it adjusts
  useEffect(() => adjust(player, props), [player, isMuted, loop]);

  function tellTurn() {
    // The player also pauses while it buffers: ignore that.
    if (player.status !== 'loading') props.onControl?.({ isPlaying: player.playing });
  }
  const turned = useEffectEvent(() => {
    if (!isFull) return;
    // The app's timers don't run behind Android's full screen.
    if (isIPhone) setTurn({});
    else tellTurn();
  });
  useTimeout(MAX_PAUSE_MS, turn, () => {
    if (isFocused && AppState.currentState === 'active') tellTurn();
  });

  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    player.play();
    // A phone call or another app pauses the player, but doesn't resume it.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      player.play();
      setTurn((last) => last && {});
    });
    return () => subscription.remove();
  }, [player, isPlaying]);

  const moved = useEffectEvent((position: number) => {
    if (player.duration > 0) props.onProgress?.(position, player.duration);
  });
  const ended = useEffectEvent(() => props.onEnd?.());
  const changed = useEffectEvent((status: VideoPlayer['status']) => {
    if (status === 'error') props.onFailure?.();
    else props.onWaiting?.(status === 'loading');
  });
  const sized = useEffectEvent(() => {
    if (hasFrame) props.onFirstFrame?.(player.videoTrack?.size ?? null);
  });
  const muted = useEffectEvent((isMuted: boolean) => {
    if (isFull) props.onControl?.({ isMuted });
  });

  useEffect(() => {
    const subscriptions = [
      player.addListener('timeUpdate', ({ currentTime }) => moved(currentTime)),
      player.addListener('playToEnd', () => ended()),
      player.addListener('statusChange', ({ status }) => changed(status)),
      // An iPhone may know the size only after the first frame.
      player.addListener('videoTrackChange', () => sized()),
      player.addListener('mutedChange', (change) => muted(change.muted)),
      player.addListener('playingChange', () => turned()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  useImperativeHandle(ref, () => ({
    enterFullScreen: () => void view.current?.enterFullscreen().catch(() => undefined),
    seek: (to) => seek(player, to),
  }));

  function onFullScreen(isNow: boolean) {
    setIsFull(isNow);
    if (isNow) orientation.free();
    else {
      orientation.hold();
      setTurn({});
    }
    props.onFullScreen?.(isNow);
  }

  // An iPhone shows this view in full screen: it needs controls to leave it.
  const isAlone = isFull && isIPhone;
  return (
    <VideoView
      ref={view}
      player={player}
      nativeControls={isAlone}
      contentFit={isAlone ? 'contain' : contentFit}
      useExoShutter={false}
      // Android's default surface ignores the opacity and scale of its parents.
      surfaceType="textureView"
      onFirstFrameRender={() => {
        setHasFrame(true);
        props.onFirstFrame?.(player.videoTrack?.size ?? null);
      }}
      onFullscreenEnter={() => onFullScreen(true)}
      onFullscreenExit={() => onFullScreen(false)}
      style={[style, !hasFrame && styles.hidden]}
    />
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
