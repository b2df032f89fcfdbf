import type { ReactNode } from 'react';
import { useBrand } from '@/theme/useBrand';
import { HeaderActions, type HeaderActionsProps } from './HeaderActions';
import { LearningDetailsSlider, type LearningDetailsSliderProps } from './LearningDetailsSlider';

/*
 * Earlier versions of a lesson's header, without a player: the video plays on its own page. No page
 * uses them.
 */

type EarlierSliderProps = Omit<
  LearningDetailsSliderProps,
  'actions' | 'theVideo' | keyof HeaderActionsProps
> &
  HeaderActionsProps;

/** Shows `theVideo` instead of the video. */
export function LearningDetailsSliderNEW(
  props: EarlierSliderProps & { theVideo: (isSeen: boolean) => ReactNode },
) {
  const { score, onStatistics, reviews, ratings, onReviews, onShare, ...slider } = props;
  const brand = useBrand();
  return (
    <LearningDetailsSlider
      {...slider}
      actions={
        <HeaderActions
          score={score}
          onStatistics={onStatistics}
          reviews={reviews}
          ratings={ratings}
          onReviews={brand((s) => s.learning.comment.enabled, false) ? onReviews : undefined}
          onShare={brand((s) => s.learning.share.enabled, false) ? onShare : undefined}
        />
      }
    />
  );
}

/** Shows black instead of the video, and no view count. */
export function LearningDetailsSliderRNVideo(props: EarlierSliderProps) {
  return (
    <LearningDetailsSliderNEW {...props} hasGrowingDots views={undefined} theVideo={() => null} />
  );
}
