import type { LessonDetail } from '@/records/lessonPage';
import { actions } from '@/state/domains';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { SocialButtons } from './parts/SocialButtons';
import { socialHandlers } from './socialHandlers';
import type { useLessonReports } from './useLessonReports';

type LessonSocialProps = {
  lesson: LessonDetail;
  idproduct: number | undefined;
  /** Number of the product's reviews; null until it has been requested. */
  reviews: number | null | undefined;
  reports: ReturnType<typeof useLessonReports>;
};

/** Buttons to like, pin, review and share a lesson. */
export function LessonSocial({ lesson, idproduct, reviews, reports }: LessonSocialProps) {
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
      }}
      pin={{
        isSet: isPinned(idlesson),
        add: actions.products.addLessonsTodos,
        remove: actions.products.deleteLessonsTodos,
      }}
      reviews={reviews}
      {...socialHandlers({ idlesson, idproduct }, reports)}
    />
  );
}
