import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { useLessonReports } from './useLessonReports';

const { COMMENTS, QUIZ } = ROUTES.APP.LEARNING;

type Ids = { idlesson: number | undefined; idproduct: number | undefined };

/** From a lesson to what colleagues say of it, and to them; left out where nothing is there. */
export const socialHandlers = (
  { idlesson, idproduct }: Ids,
  reports: ReturnType<typeof useLessonReports>,
) => ({
  onReviews: idproduct
    ? () => {
        reports.section('comment');
        go(COMMENTS, { idproduct });
      }
    : undefined,
  onShare: idlesson
    ? () => {
        reports.share();
        go(QUIZ.SHARE, { idlesson, idproduct });
      }
    : undefined,
});
