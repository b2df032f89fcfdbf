import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';
import { currentMemberSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { CommentStep } from './CommentStep';
import { EvaluationHeader } from './EvaluationHeader';
import { RatingStep } from './RatingStep';
import { published, useDraft } from './useDraft';
import { usePublish } from './usePublish';
import { useReviewed } from './useReviewed';

const { COMMENTS, EVALUATION } = ROUTES.APP.LEARNING;

/** Form to write or edit a review of a product or a collection: first the stars, then a comment. */
export default function LearningEvaluation() {
  const { comment, ...subject } = useParams(EVALUATION);
  const { t } = useTexts();
  const brand = useBrand();
  const author = useAppSelector(currentMemberSelector);
  const about = useReviewed(subject);
  const { draft, change, clear } = useDraft(subject, comment);
  const [isRated, setIsRated] = useState(false);
  const { publish, isWaiting, fault } = usePublish(subject, comment?.id, {
    sent: clear,
    done() {
      if (author) go(COMMENTS, { ...subject, written: published(draft, author, comment) });
    },
  });

  function report(event: string, more = {}) {
    const id_product = 'idproduct' in subject ? String(subject.idproduct) : null;
    fanalytics.logEvent(event, { screen: 'comunity_view', id_product, ...more });
  }

  const next = {
    label: t('learning_evaluations_button'),
    isHidden: draft.rate === 0,
    // The member may have come back from the next step while the review is being sent.
    isSending: isWaiting,
    action() {
      report('rate_publish', { user_rate: String(draft.rate) });
      setIsRated(true);
    },
  };
  const send = {
    label: t('learning_evaluations_button_confirm'),
    isHidden: false,
    isSending: isWaiting,
    action() {
      report('tips_publish');
      publish(draft);
    },
  };

  return (
    <AppLayout
      backgroundColor={
        about.picture
          ? colors.black
          : brand((s) => s.learning.backgroundColor.search, colors.challenge)
      }
      onClose={() => (isRated ? setIsRated(false) : back())}
      bottomColor={colors.white}
      part={isRated ? t('learning_evaluations_title_confirm') : undefined}
      semiButtonConfig={isRated ? send : next}
    >
      <EvaluationHeader about={about} rate={isRated ? draft.rate : undefined} />
      <View style={styles.sheet}>
        <View style={styles.content}>
          {isRated ? (
            <CommentStep
              draft={draft}
              onChange={change}
              fault={fault}
              onBack={() => setIsRated(false)}
            />
          ) : (
            <RatingStep rate={draft.rate} onRate={(rate) => change({ rate })} fault={fault} />
          )}
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 50,
    borderTopRightRadius: 50,
    flexGrow: 1,
  },
  content: {
    ...column,
    paddingHorizontal: GUTTER,
    paddingVertical: 28,
  },
});
