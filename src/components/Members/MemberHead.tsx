import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { useManagerLike } from './useManagerLike';

type MemberHeadProps = {
  title: string;
  color: string;
  /** Opens the member's profile. */
  onProfile: () => void;
};

/** A longer title would not fit a small phone, though it shrinks: it starts smaller. */
const LONG = 12;

/** The head of a tab: the member, with the manager's latest like, and the tab's title. */
export function MemberHead({ title, color, onProfile }: MemberHeadProps) {
  const { t } = useTexts();
  const avatar = useAppSelector((state) => profileSelector(state)?.avatar);
  const like = useManagerLike();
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
        fontSize={title.length > LONG ? 24 : 35}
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
    gap: 8,
    paddingHorizontal: GUTTER,
    paddingTop: 14,
  },
  side: { width: 44 },
  like: { bottom: -8, height: 25, left: 25, position: 'absolute', width: 25 },
  title: { flex: 1 },
});
