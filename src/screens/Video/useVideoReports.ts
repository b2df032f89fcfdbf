import { useRef } from 'react';
import { fanalytics, toParam } from '@/services/analytics';
import { useOnLeave } from '@/utils/useOnLeave';

/**
 * Reports which video is watched, and how much of it. `isBrief`: for the earlier pages, which
 * report less.
 */
export function useVideoReports(
  idlesson: number | undefined,
  idvideo: number | undefined,
  isBrief: boolean,
) {
  const percent = useRef(0);
  const ofVideo = {
    screen: 'video_view',
    id_lesson: toParam(idlesson),
    id_video: toParam(idvideo),
  };
  const log = fanalytics.logEvent;

  /** `duration`: the share of the video that was seen, in percent. */
  function tellWatched() {
    const duration = toParam(Math.round(percent.current * 10) / 10);
    if (duration) log('lesson_video_complete', { ...ofVideo, duration });
    percent.current = 0;
  }
  useOnLeave(tellWatched);

  return {
    played() {
      log('learning_video_play_event', ofVideo);
      log('lesson_video_view', ofVideo);
      if (!isBrief)
        log('learning_video_play_event_only', {
          screen: 'video_view',
          id_video: toParam(idvideo),
        });
    },
    onProgress(position: number, duration: number) {
      percent.current = (100 * position) / duration;
    },
    onEnd() {
      percent.current = 100;
      tellWatched();
    },
    chapter: (timecode: number) =>
      log('learning_video_chapter_event', { ...ofVideo, timecode: toParam(timecode * 1000) }),
  };
}
