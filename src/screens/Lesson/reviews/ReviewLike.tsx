import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

export type ReviewLikeProps = {
  likes: number;
  /** Whose review it is, for screen readers: there may be twenty. */
  author: string;
  isLiked?: boolean;
  /** Left out on the member's own review. */
  onPress?: () => void;
  /** Shows that it works, and takes no press meanwhile. */
  loading?: boolean;
};

const SIZE = 36;
const NOT_LIKED = '#EBEBEB';

/** How many like a review, over the corner of its card; a press adds the member to them. */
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
