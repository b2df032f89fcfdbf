import { StyleSheet, View } from 'react-native';
import { IconText } from '@/components/common/IconText';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import type { ProfileMode } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { HomeCard } from '../blocks/HomeCard';

type HomeProfileModeCardProps = { mode: ProfileMode; onEdit: () => void };

/** Tells who can see the member, with a link to change it. */
export function HomeProfileModeCard({ mode, onEdit }: HomeProfileModeCardProps) {
  const { t } = useTexts();
  return (
    <HomeCard namedByContent onPress={onEdit} backgroundColor={colors.profil} height={265}>
      <View style={styles.card}>
        <Image source={pictures.locked} contentFit="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text style={styles.heading}>{t('home_mode_profile_title')}</Text>
          <Title label={`"${t(`home_mode_${mode}`)}"`} textAlign="left" color={colors.white} />
          <Text style={styles.text}>{t(`home_mode_description_${mode}`)}</Text>
          <IconText
            label={t('home_mode_link')}
            name="arrow-right"
            size={16}
            color={colors.white}
            noMargin
          />
        </View>
      </View>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', flexDirection: 'row', flexGrow: 1, gap: 10, padding: 20 },
  picture: { height: 100, width: 100 },
  words: { flex: 1, gap: 12 },
  heading: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 20, lineHeight: 25 },
  text: { color: colors.white },
});
