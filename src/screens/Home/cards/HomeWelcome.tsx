import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { ProgressAvatar } from '@/components/molecules/ProgressAvatar';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

interface HomeWelcomeProps {
  firstname: string;
  avatar?: string | null | undefined;
  /** Code of the member's level; undefined if there is none yet. */
  level: string | undefined;
  isNew: boolean;
  onPress: () => void;
}

/** Greets the member by name. Home shows its `HomeHeader` instead. */
export function HomeWelcome({ firstname, isNew, ...member }: HomeWelcomeProps) {
  const { t } = useTexts();
  const brand = useBrand();
  return (
    <View style={styles.row}>
      <Member {...member} />
      <Text
        style={[styles.greeting, { color: brand((s) => s.user.current.name.text1, colors.grey) }]}
      >
        {`${t(isNew ? 'home_welcome' : 'home_welcome_back')}\n`}
        <Text
          style={[styles.name, { color: brand((s) => s.user.current.name.text2, colors.profil) }]}
        >
          {`${firstname} !`}
        </Text>
      </Text>
    </View>
  );
}

type MemberProps = Pick<HomeWelcomeProps, 'avatar' | 'level' | 'onPress'>;

/** The member's picture, with the level below it. */
export function Member({ avatar, level, onPress }: MemberProps) {
  const { t } = useTexts();
  const brand = useBrand();
  return (
    <View style={styles.member}>
      {avatar && (
        <ProgressAvatar
          label={t('onboarding_bubbles_profile_title')}
          source={avatar}
          size={50}
          percent={0}
          borderWidth={4}
          color={brand((s) => s.general.progressBar, colors.defi)}
          shadowColor={colors.tags}
          onPress={onPress}
        />
      )}
      <Text
        style={[
          styles.level,
          { color: brand((s) => s.user.current.avatar.level, colors.challenge) },
        ]}
      >
        {level ? `${t('home_level')}.${level}` : 'N/A'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  member: { alignItems: 'center', gap: 4 },
  level: { fontFamily: fonts.gilroy.bold, fontSize: 12, textTransform: 'uppercase' },
  greeting: { flex: 1, minWidth: 0, fontFamily: fonts.gilroy.bold, fontSize: 26, lineHeight: 31 },
  name: { fontFamily: fonts.gilroy.black },
});
