import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FeatherButton } from '@/components/common/FeatherButton';
import { TOUCH } from '@/components/common/Pressable';
import { SwipeRow } from '@/components/common/SwipeRow';
import { TrashButton } from '@/components/common/TrashButton';
import { useTexts } from '@/localization/useTexts';
import type { Comment } from '@/records/comment';
import { colors } from '@/theme/theme';
import { LearningCommentsCard } from './LearningCommentsCard';

type OwnReviewProps = {
  comment: Comment;
  onEdit: () => void;
  onDelete: () => void;
  isDeleting: boolean;
};

/** The member's own review, with the buttons that change and delete it behind it. */
export function OwnReview({ comment, onEdit, onDelete, isDeleting }: OwnReviewProps) {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  // Just published, it can't be named to the server yet.
  if (!comment.id) return <LearningCommentsCard comment={comment} />;
  return (
    <SwipeRow
      hints={isFocused}
      isOpen={isOpen}
      onChange={setIsOpen}
      behind={
        <>
          <FeatherButton
            label={t('common_edit')}
            iconName="edit"
            size={TOUCH}
            iconSize={18}
            color={colors.grey}
            backgroundColor={colors.battle}
            onPress={() => {
              setIsOpen(false);
              onEdit();
            }}
          />
          <TrashButton loading={isDeleting} onDelete={onDelete} />
        </>
      }
    >
      <LearningCommentsCard comment={comment} />
    </SwipeRow>
  );
}
