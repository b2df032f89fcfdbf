import type { LessonDetail } from '@/records/lessonPage';
import { actions } from '@/state/domains';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { useAppDispatch } from '@/state/store';
import { SocialButtons } from './parts/SocialButtons';
import { socialWays } from './socialWays';
import type { useLessonReports } from './useLessonReports';

type LessonSocialProps = {
  lesson: LessonDetail;
  idproduct: number | undefined;
  /** How many reviews the product has; null while nobody has asked. */
  reviews: number | null | undefined;
  reports: ReturnType<typeof useLessonReports>;
};

/** What colleagues share about a lesson. */
export function LessonSocial({ lesson, idproduct, reviews, reports }: LessonSocialProps) {
  const dispatch = useAppDispatch();
  const { isPinned } = useLessonMarks();
  const { id: idlesson } = lesson;

  return (
    <SocialButtons
      subject={{ idlesson }}
      likes={lesson.lesson_likes}
      like={{
        isSet: lesson.lesson_is_like,
        add: actions.products.addLessonsLike,
        remove: actions.products.deleteLessonsLike,
        onChange: () => void dispatch(actions.products.getLesson({ idlesson })),
      }}
      pin={{
        isSet: isPinned(idlesson),
        add: actions.products.addLessonsTodos,
        remove: actions.products.deleteLessonsTodos,
        onChange() {
          void dispatch(actions.auth.launch({ clean_lastUpdate: true }));
          void dispatch(actions.feeds.getFeeds());
        },
      }}
      reviews={reviews}
      {...socialWays({ idlesson, idproduct }, reports)}
    />
  );
}
