import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { LessonDetail } from '@/records/lessonPage';
import { fanalytics, toParam } from '@/services/analytics';
import { remember } from '@/state/products/remember';
import { useOnLeave } from '@/utils/useOnLeave';

type Section = 'comment' | 'review' | 'stat';

/**
 * Reports what the member does with the lesson, and how far the video is watched. With `isEarlier`,
 * the latter is only reported when the app is left, even for a lesson without a video.
 */
export function useLessonReports(
  lesson: LessonDetail | null,
  idproduct: number | undefined,
  isEarlier: boolean,
) {
  const idlesson = lesson?.id;
  const percent = useRef(0);
  const ofLesson = { screen: 'lesson_view', id_lesson: toParam(idlesson) };
  const ofVideo = { ...ofLesson, id_video: toParam(lesson?.video?.id) };

  const log = fanalytics.logEvent;

  useOnFocus(() => {
    if (!idproduct) return;
    const screen = 'product_view';
    const menu = isEarlier ? {} : { id_menu: screen };
    log('product_view', { screen, ...menu, id_product: String(idproduct) });
  }, idproduct);

  useOnFocus(() => {
    const view = idlesson ? 'lesson_view' : 'product_view';
    fanalytics.logScreenView(view);
    if (idlesson) void remember('seenlessons', idlesson);
  }, idlesson);

  /** Each loop of the video counts as a view, the first one as soon as its URL is known. */
  function tellView() {
    log('learning_video_play_event', ofVideo);
    log('lesson_video_view', ofVideo);
  }
  const arrive = useEffectEvent(tellView);
  const hasVideo = Boolean(lesson?.video?.url);
  useEffect(() => {
    if (hasVideo) arrive();
  }, [hasVideo]);

  /** `duration`: the share of the video that was seen, in percent. */
  function tellWatched(duration: string | null) {
    log('lesson_video_complete', { ...ofVideo, duration });
  }

  useOnLeave((isAppLeft) => {
    const seen = Math.round(percent.current * 10) / 10;
    if (isEarlier) {
      if (isAppLeft) tellWatched(toParam(seen));
    } else if (lesson?.video) tellWatched(String(seen));
  });

  return {
    video: {
      onProgress(now: number) {
        percent.current = now;
      },
      onEnd() {
        tellWatched('100');
        tellView();
      },
    },
    stock: () =>
      log('product_view_product_available_clicked', {
        screen: 'product_view',
        id_product: toParam(idproduct) ?? '',
      }),
    promotion: () =>
      log('product_promo_event', { screen: 'product_view', id_product: toParam(idproduct) }),
    section: (id_section: Section) =>
      log('lesson_section_event', { ...ofLesson, id_section, id_product: toParam(idproduct) }),
    share: () => log('learning_lesson_share_go_event', ofLesson),
    search: () => log('lesson_search_view', { ...ofLesson, id_product: toParam(idproduct) }),
    quiz: () => log('quiz_view', { ...ofLesson, id_quiz: toParam(lesson?.quiz?.id) }),
    sheet: (idgroup: number | undefined) =>
      log('lesson_feature_event', { screen: 'lesson_view', idgroup: toParam(idgroup) }),
  };
}
