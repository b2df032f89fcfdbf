import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { useReveal } from '@/components/common/reveal';
import { useMark } from '@/components/Learning/useMark';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Comment } from '@/records/comment';
import { actions } from '@/state/domains';
import { LearningCommentsCard } from './LearningCommentsCard';
import type { useReviewReports } from './useReviewReports';

type ColleagueReviewProps = {
  comment: Comment;
  reports: ReturnType<typeof useReviewReports>;
  /** Called once the server has saved or removed the like. */
  onLike: (idcomment: number, isLiked: boolean) => void;
};

/** A colleague's review, with a like button. */
export function ColleagueReview({ comment, reports, onLike }: ColleagueReviewProps) {
  const { t } = useTexts();
  const [fault, tell] = useState<TextKey>();
  // The error message may be hidden by the footer's button: scroll to it.
  const line = useRef<ComponentRef<typeof View>>(null);
  const reveal = useReveal();
  const { id: idcomment, likeable } = comment;
  const like = useMark(
    { idcomment },
    {
      isSet: !likeable,
      add: actions.products.addLike,
      remove: actions.products.deleteLike,
      onChange: (isLiked) => onLike(idcomment, isLiked),
    },
    tell,
  );
  return (
    <View>
      <LearningCommentsCard
        comment={comment}
        like={{
          isLiked: like.isOn,
          loading: like.isWaiting,
          onPress() {
            if (like.isOn) reports.remove();
            else reports.edit();
            like.toggle();
          },
        }}
      />
      <View ref={line} onLayout={() => fault && reveal(line.current)}>
        <Outcome text={fault && t(fault)} isGood={false} style={fault && styles.fault} />
      </View>
    </View>
  );
}

// Below the like button, which overlaps the card's edge.
const styles = StyleSheet.create({ fault: { marginTop: 18 } });
