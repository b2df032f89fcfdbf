import { type ComponentRef, type RefObject, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { VideoHandle } from '@/components/Media/Video';
import type { useVideoReports } from './useVideoReports';

export type Playback = ReturnType<typeof usePlayback>;

/** State and position of a video, as reported by its player. */
export function usePlayback(
  player: RefObject<VideoHandle | null>,
  page: RefObject<ComponentRef<typeof ScrollView> | null>,
  reports: ReturnType<typeof useVideoReports>,
) {
  const [isPlaying, setIsPlaying] = useState(false);
  const [isMuted, setIsMuted] = useState(false);
  const [clock, setClock] = useState({ position: 0, duration: 0 });

  /** Jumps to a chapter, and scrolls up to the video. */
  function goToChapter(timecode: number) {
    setClock((now) => ({ ...now, position: timecode }));
    player.current?.seek(timecode);
    page.current?.scrollTo({ y: 0 });
    reports.chapter(timecode);
  }

  return {
    ...clock,
    goToChapter,

    pause: () => setIsPlaying(false),

    press() {
      setIsPlaying(!isPlaying);
      setIsMuted(false);
      if (!isPlaying) reports.played();
    },

    enterFullScreen: () => player.current?.enterFullScreen(),

    /** Props of the player. */
    video: {
      isPlaying,
      isMuted,
      onProgress(position: number, duration: number) {
        // 299.97 seconds are 05:00, as the server says.
        setClock({ position, duration: Math.round(duration) });
        reports.onProgress(position, duration);
      },
      onEnd() {
        reports.onEnd();
        setIsPlaying(false);
        goToChapter(0);
      },
      onControl(change: { isPlaying?: boolean; isMuted?: boolean }) {
        if (change.isPlaying !== undefined) setIsPlaying(change.isPlaying);
        if (change.isMuted !== undefined) setIsMuted(change.isMuted);
      },
    },
  };
}
