import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { useLessonReports } from './useLessonReports';

const { COMMENTS, QUIZ } = ROUTES.APP.LEARNING;

type Ids = { idlesson: number | undefined; idproduct: number | undefined };

/** Handlers of a lesson's review and share buttons; undefined without a product or a lesson. */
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
