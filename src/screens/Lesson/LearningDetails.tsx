import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useParams } from '@/navigation/useParams';
import { useMarkWatched } from '@/state/products/useMarkWatched';
import { useBrand } from '@/theme/useBrand';
import { LessonSheet } from './LessonSheet';
import { HeaderActions } from './media/HeaderActions';
import { MediaPage } from './media/MediaPage';
import { LearningFixedButtons } from './parts/LearningFixedButtons';
import { socialHandlers } from './socialHandlers';
import { useAwake } from './useAwake';
import { useLessonPage } from './useLessonPage';
import { useLessonReports } from './useLessonReports';

const { DETAILS, DETAILS_SEARCH, QUIZ, STATISTICS } = ROUTES.APP.LEARNING;

/** The page of a product and its lesson, with video, texts and quiz. */
export default function LearningDetails() {
  const params = useParams(DETAILS);
  useAwake();
  // The key resets the page for another lesson.
  return <Lesson key={`${params.idproduct} ${params.idlesson}`} {...params} />;
}

type LessonProps = ParamsOf<typeof DETAILS> & {
  /** Earlier version of the page: its social buttons are beside the video, for every company. */
  isEarlier?: boolean;
};

export function Lesson({ isEarlier = false, ...params }: LessonProps) {
  const { idproduct } = params;
  const brand = useBrand();
  const page = useLessonPage(params);
  const { idlesson, lesson, product } = page;
  const reports = useLessonReports(lesson, idproduct, isEarlier);
  const watched = useMarkWatched(idlesson);

  const { quiz, video } = lesson ?? {};
  const name = product?.name ?? lesson?.name ?? '';
  const picture = product?.illustration ?? lesson?.illustration;
  const hasViews = isEarlier || brand((s) => s.learning.videoview.enabled, false);
  const hasStatistics = isEarlier || brand((s) => s.learning.stat.enabled, false);
  const average = lesson?.stats.total.quizz.average;
  const score = hasStatistics && average ? (average.score ?? null) : undefined;

  function openQuiz() {
    reports.quiz();
    go(QUIZ.RULES, { idlesson, idproduct, idquizz: quiz?.id });
  }

  function openStatistics() {
    reports.section('stat');
    if (idlesson) go(STATISTICS, { idlesson, idproduct });
  }

  function openSearch() {
    reports.search();
    if (idproduct) go(DETAILS_SEARCH, { idproduct });
  }

  return (
    <MediaPage
      idlesson={idlesson}
      name={name}
      video={video?.url}
      picture={picture}
      images={product?.images ?? (picture ? [picture] : [])}
      views={hasViews && video ? (video.view ?? 0) : undefined}
      score={isEarlier ? undefined : score}
      onStatistics={openStatistics}
      startsFull={params.fullScreen ?? false}
      hasGrowingDots={isEarlier}
      actions={
        isEarlier && (
          <HeaderActions
            score={score}
            onStatistics={openStatistics}
            reviews={product?.reviews}
            ratings={product?.stars.count_total}
            {...socialHandlers({ idlesson, idproduct }, reports)}
          />
        )
      }
      onSearch={product?.informations.length ? openSearch : undefined}
      footer={quiz && <LearningFixedButtons onQuiz={openQuiz} />}
      onProgress={reports.video.onProgress}
      onEnd={() => {
        reports.video.onEnd();
        watched();
      }}
    >
      <LessonSheet idproduct={idproduct} page={page} reports={reports} isEarlier={isEarlier} />
    </MediaPage>
  );
}
