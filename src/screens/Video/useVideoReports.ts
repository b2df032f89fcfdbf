import { useRef } from 'react';
import { fanalytics, reported } from '@/services/analytics';
import { useLeft } from '@/utils/useLeft';

/** Tells what is watched, and how much of it. `isBrief`: of the earlier pages, which tell less. */
export function useVideoReports(
  idlesson: number | undefined,
  idvideo: number | undefined,
  isBrief: boolean,
) {
  const percent = useRef(0);
  const ofVideo = {
    screen: 'video_view',
    id_lesson: reported(idlesson),
    id_video: reported(idvideo),
  };
  const log = fanalytics.logEvent;

  /** `duration`: the share of the video that was seen, in percent. */
  function tellWatched() {
    const duration = reported(Math.round(percent.current * 10) / 10);
    if (duration) log('lesson_video_complete', { ...ofVideo, duration });
    percent.current = 0;
  }
  useLeft(tellWatched);

  return {
    played() {
      log('learning_video_play_event', ofVideo);
      log('lesson_video_view', ofVideo);
      if (!isBrief)
        log('learning_video_play_event_only', {
          screen: 'video_view',
          id_video: reported(idvideo),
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
      log('learning_video_chapter_event', { ...ofVideo, timecode: reported(timecode * 1000) }),
  };
}
