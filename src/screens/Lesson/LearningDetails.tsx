import { useRef } from 'react';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useParams } from '@/navigation/useParams';
import { useWatched } from '@/state/products/useWatched';
import { useBrand } from '@/theme/useBrand';
import { LessonSheet } from './LessonSheet';
import { HeadActions } from './media/HeadActions';
import type { SliderHandle } from './media/LearningDetailsSlider';
import { MediaPage } from './media/MediaPage';
import { LearningFixedButtons } from './parts/LearningFixedButtons';
import { useAwake } from './useAwake';
import { useLessonPage } from './useLessonPage';
import { useLessonReports } from './useLessonReports';

const { COMMENTS, DETAILS, DETAILS_SEARCH, QUIZ, STATISTICS } = ROUTES.APP.LEARNING;

/** The page of a product and its lesson: to watch, to read, to answer. */
export default function LearningDetails() {
  const params = useParams(DETAILS);
  // Another lesson begins afresh: nothing of the former one stays.
  return <Lesson key={`${params.idproduct} ${params.idlesson}`} {...params} />;
}

type LessonProps = ParamsOf<typeof DETAILS> & {
  /** An earlier form of the page had what colleagues share beside the video. */
  hasSocialHead?: boolean;
};

export function Lesson({ hasSocialHead = false, ...params }: LessonProps) {
  const { idproduct } = params;
  const brand = useBrand();
  const page = useLessonPage(params);
  const { idlesson, lesson, product } = page;
  const reports = useLessonReports(lesson, idproduct);
  const { isWatched, watched } = useWatched(idlesson);
  const slider = useRef<SliderHandle>(null);
  useAwake();

  const { quiz, video } = lesson ?? {};
  const picture = product?.illustration ?? lesson?.illustration;
  const hasStatistics = lesson && brand((s) => s.learning.stat.enabled, false);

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
      ref={slider}
      video={video?.url}
      picture={picture}
      images={product?.images ?? (picture ? [picture] : [])}
      views={brand((s) => s.learning.videoview.enabled, false) ? video?.view : undefined}
      score={hasStatistics ? lesson.stats.total.quizz.average.score : undefined}
      onStatistics={openStatistics}
      startsFull={params.fullScreen ?? false}
      actions={
        hasSocialHead && (
          <HeadActions
            reviews={product?.reviews}
            onReviews={idproduct ? () => go(COMMENTS, { idproduct }) : undefined}
            onShare={idlesson ? () => go(QUIZ.SHARE, { idlesson }) : undefined}
          />
        )
      }
      onSearch={product?.informations.length ? openSearch : undefined}
      footer={
        lesson && (
          <LearningFixedButtons
            onVideo={video && !isWatched ? () => slider.current?.watch() : undefined}
            onQuiz={quiz ? openQuiz : undefined}
          />
        )
      }
      onProgress={reports.video.onProgress}
      onEnd={() => {
        reports.video.onEnd();
        watched();
      }}
    >
      <LessonSheet idproduct={idproduct} page={page} reports={reports} isPlain={hasSocialHead} />
    </MediaPage>
  );
}
