import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { useManagerLike } from './useManagerLike';

type MemberHeaderProps = {
  title: string;
  color: string;
  /** Opens the member's profile. */
  onProfile: () => void;
};

const SIDE = 44;
const GAP = 8;
/** Width of a capital in the title font at size 1, once shrunk as far as allowed. */
const LEAST_CAPITAL = 0.56;

/** Header of a tab: the member's picture, the manager's latest like and the title. */
export function MemberHeader({ title, color, onProfile }: MemberHeaderProps) {
  const { t } = useTexts();
  const avatar = useAppSelector((state) => profileSelector(state)?.avatar);
  const like = useManagerLike();
  const room = useWindowDimensions().width - 2 * (GUTTER + SIDE + GAP);
  return (
    <View style={styles.head}>
      <View style={styles.side}>
        {avatar && (
          <Avatar
            normalSize
            size={40}
            source={avatar}
            label={t('onboarding_bubbles_profile_title')}
            onPress={onProfile}
          />
        )}
        {avatar && like && <Image source={like} style={styles.like} />}
      </View>
      <Title
        level={1}
        adjustsFontSizeToFit
        // Long titles start smaller: the automatic shrinking has a limit.
        fontSize={Math.min(35, Math.floor(room / (LEAST_CAPITAL * title.length)))}
        color={color}
        label={title}
        style={styles.title}
      />
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: GUTTER,
    paddingTop: 14,
  },
  side: { width: SIDE },
  like: { bottom: -8, height: 25, left: 25, position: 'absolute', width: 25 },
  title: { flex: 1 },
});
