import { useTexts } from '@/localization/useTexts';
import { LearningNetworkButton } from './LearningNetworkButton';

type LikeButtonProps = {
  likes: number | undefined;
  isLiked: boolean;
  onPress: () => void;
  loading?: boolean;
};

/** Likes a lesson, a collection or a video, and says how many do. */
export function LikeButton({ likes = 0, isLiked, ...button }: LikeButtonProps) {
  const { t } = useTexts();
  const title = t(likes > 1 ? 'learning_like_plural' : 'learning_like', { nb: likes || '' }).trim();
  return (
    <LearningNetworkButton
      {...button}
      icon="heart"
      title={title.charAt(0).toUpperCase() + title.slice(1)}
      isOn={isLiked}
    />
  );
}
