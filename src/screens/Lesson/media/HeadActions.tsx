import { useTexts } from '@/localization/useTexts';
import { Action } from './VideoControls';

type HeadActionsProps = {
  reviews: number | null | undefined;
  onReviews: (() => void) | undefined;
  onShare: (() => void) | undefined;
};

/** Reviews and shares beside the picture, where a page has no row for them. */
export function HeadActions({ reviews, onReviews, onShare }: HeadActionsProps) {
  const { t } = useTexts();
  return (
    <>
      {onShare && (
        <Action icon="send" label={t('learning_quiz_result_button_share')} onPress={onShare} />
      )}
      {onReviews && (
        <Action
          icon="message-circle"
          label={t('learning_details_link_evaluation')}
          words={reviews ? String(reviews) : undefined}
          onPress={onReviews}
        />
      )}
    </>
  );
}
