import { useEffect, useEffectEvent, useRef } from 'react';
import type { RawBanner } from '@/records/banner';
import { fanalytics, toParam } from '@/services/analytics';

const SEEN_PERCENT = 80;

/** Reports how far the carousel's videos are watched. `playing`: the slide whose video plays. */
export function useSlideReports(playing: RawBanner | undefined, isFocused: boolean) {
  const percent = useRef(0);
  const isSeen = useRef(false);
  /** Only the first video that ends is reported per visit. */
  const isReported = useRef(false);

  /** Reports a video that was played to its end, or left before. */
  function ended() {
    const { idlesson, idvideo } = playing ?? {};
    if (isReported.current || !idlesson || !idvideo) return;
    isReported.current = true;
    fanalytics.logEvent('lesson_video_complete', {
      screen: 'home_view',
      id_lesson: String(idlesson),
      id_video: String(idvideo),
      duration: String(Math.round(percent.current * 10) / 10),
    });
  }

  const leave = useEffectEvent(ended);

  useEffect(() => {
    if (!isFocused) return;
    isReported.current = false;
    return () => leave();
  }, [isFocused]);

  return {
    started() {
      percent.current = 0;
      isSeen.current = false;
      const params = {
        screen: 'home_view',
        id_lesson: toParam(playing?.idlesson),
        id_video: toParam(playing?.idvideo) ?? '',
      };
      fanalytics.logEvent('learning_video_play_event', params);
      fanalytics.logEvent('lesson_video_view', params);
    },
    progressed(reached: number) {
      percent.current = reached;
      if (isSeen.current || reached < SEEN_PERCENT) return;
      isSeen.current = true;
      const params = { screen: 'home_view', id_lesson: toParam(playing?.idlesson) ?? '' };
      fanalytics.logEvent('learning_video_vue_event', params);
    },
    finished() {
      percent.current = 100;
      ended();
    },
  };
}
