/*
 * Plays the video of the route in a loop and asks for full screen as soon as the page is mounted.
 * The frame reports its controls and full-screen changes back, which update the state here or
 * close the page.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GoBackButton } from '@/components/common/GoBackButton';
import type { VideoHandle } from '@/components/Media/Video';
import { VideoFrame } from '@/components/Media/VideoFrame';
import { ROUTES } from '@/constants/routes';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { useMount } from '@/utils/useMount';

/** A video in full screen. Leaving full screen closes the page. */
export default function LearningVideoPlayer() {
  const { videoUrl, onGoBack } = useParams(ROUTES.APP.LEARNING.VIDEO_PLAYER);
  const player = useRef<VideoHandle>(null);
  // Starts playing with sound. A control reports just what changed, which is merged over the rest.
  const [video, setVideo] = useState({ isPlaying: true, isMuted: false });
  // Has to wait for the mount, as the ref is empty before.
  useMount(() => player.current?.enterFullScreen());

  // Entering full screen is reported too and must not close the page. On leaving, the opener's
  // callback, if given, runs before the navigation.
  function onFullScreen(isFull: boolean) {
    if (isFull) return;
    onGoBack?.();
    back();
  }

  return (
    <VideoFrame
      {...video}
      ref={player}
      source={videoUrl}
      loop
      contentFit="contain"
      onControl={(change) => setVideo({ ...video, ...change })}
      onFullScreen={onFullScreen}
      style={styles.page}
    >
      <GoBackButton onClick={() => back()} top={40} left={20} />
    </VideoFrame>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
