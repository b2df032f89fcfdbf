import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { TOUCH_TARGET } from '@/components/common/Pressable';
import { Shrink } from '@/components/common/Shrink';
import { SwipeRow } from '@/components/common/SwipeRow';
import { TrashButton } from '@/components/common/TrashButton';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { memberName } from '@/components/Members/memberName';
import { useTexts } from '@/localization/useTexts';
import type { Comment } from '@/records/comment';
import { colors } from '@/theme/theme';
import { LearningCommentsCard } from './LearningCommentsCard';

type OwnReviewProps = {
  /** The member's review. When it becomes null, it shrinks away. */
  comment: Comment | null | undefined;
  onEdit: (comment: Comment) => void;
  onDelete: (comment: Comment) => void;
  isDeleting: boolean;
  style: StyleProp<ViewStyle>;
};

/** The member's own review, which can be swiped to reach the edit and delete buttons. */
export function OwnReview({ comment, style, ...buttons }: OwnReviewProps) {
  return useRowsWithExit(comment ? [comment] : [], () => 'own').map(({ key, item, isLeaving }) => (
    <Shrink key={key} isLeaving={isLeaving}>
      <View style={style}>
        <Row {...buttons} comment={item} />
      </View>
    </Shrink>
  ));
}

type RowProps = Omit<OwnReviewProps, 'style'> & { comment: Comment };

function Row({ comment, onEdit, onDelete, isDeleting }: RowProps) {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  // A review just published has no id yet, so it can't be edited or deleted.
  if (!comment.id) return <LearningCommentsCard comment={comment} />;
  return (
    <SwipeRow
      label={memberName(comment.author)}
      hints={isFocused}
      isOpen={isOpen}
      onChange={setIsOpen}
      behind={
        <>
          <FeatherButton
            label={t('common_edit')}
            iconName="edit"
            size={TOUCH_TARGET}
            iconSize={18}
            color={colors.grey}
            backgroundColor={colors.battle}
            disabled={isDeleting}
            style={isDeleting && styles.off}
            onPress={() => {
              setIsOpen(false);
              onEdit(comment);
            }}
          />
          <TrashButton loading={isDeleting} onDelete={() => onDelete(comment)} />
        </>
      }
    >
      <LearningCommentsCard comment={comment} />
    </SwipeRow>
  );
}

const styles = StyleSheet.create({ off: { opacity: 0.4 } });
