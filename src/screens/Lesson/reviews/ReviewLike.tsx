import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

export type ReviewLikeProps = {
  likes: number;
  /** The review's author: lets screen readers tell the like buttons apart. */
  author: string;
  isLiked?: boolean;
  /** Undefined on the member's own review. */
  onPress?: () => void;
  /** Shows a spinner and ignores presses. */
  loading?: boolean;
};

const SIZE = 36;
const NOT_LIKED = '#EBEBEB';

/** Number of likes on the corner of a review's card. A press adds or removes the member's like. */
export function ReviewLike({ likes, author, isLiked = false, onPress, loading }: ReviewLikeProps) {
  const { t } = useTexts();
  const background = isLiked ? colors.battle : NOT_LIKED;
  const look = [styles.disc, { backgroundColor: background }];
  const content = loading ? (
    <Spinner on={background} />
  ) : (
    <>
      <Title level={0} fontSize={12} color={colors.profil} label={String(likes)} />
      <Icon name="thumbs-up" size={13} />
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable
      role="switch"
      aria-checked={isLiked}
      aria-busy={loading}
      label={`${t('common_like')}, ${likes}: ${author}`}
      size={SIZE}
      onPress={loading ? undefined : onPress}
      pressedStyle={styles.pressed}
      style={look}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    borderRadius: SIZE / 2,
    bottom: -10,
    flexDirection: 'row',
    gap: 3,
    height: SIZE,
    justifyContent: 'center',
    left: -10,
    minWidth: SIZE,
    paddingHorizontal: 6,
    position: 'absolute',
  },
  pressed: { transform: [{ scale: 1.15 }] },
});
