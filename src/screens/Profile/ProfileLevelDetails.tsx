import { StyleSheet, View } from 'react-native';
import { Rays } from '@/components/Celebration/Rays';
import { Image } from '@/components/common/Image';
import { RoundedText } from '@/components/common/RoundedText';
import { SimpleLink } from '@/components/common/SimpleLink';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useProfilePage } from './profilePage';

/** A level: its name, and what it takes to reach it. */
export default function ProfileLevelDetails() {
  const { t } = useTexts();
  const brand = useBrand();
  const textColor = useTextColor();
  const isStill = useReducedMotion();
  const { level } = useParams(ROUTES.APP.PROFILE.LEVEL);
  const { page, color } = useProfilePage();
  const pill = { size: 60, center: true, backgroundColor: colors.profil };
  return (
    <AppLayout {...page} onClose={() => back()}>
      <View style={styles.page}>
        <View style={styles.picture}>
          <Rays size={420} isStill={isStill} />
          <Image
            source={brand((s) => s.battle.images.win, pictures.battles.modal_success)}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
        <Title
          level={1}
          fontSize={35}
          label={level.name}
          color={textColor((s) => s.profile.color.info_2, colors.defi, page.backgroundColor)}
          style={styles.words}
        />
        <View style={styles.pills}>
          <RoundedText {...pill}>{`${numberWithSpaces(level.require)}\nXP`}</RoundedText>
          <RoundedText {...pill}>{`${t('home_level').toUpperCase()}.\n${level.code}`}</RoundedText>
        </View>
        <Text style={[styles.text, { color }]}>{t('profile_level_description')}</Text>
        <SimpleLink
          label={t('profile_level_learn_more')}
          color={color}
          fontSize={16}
          isUnderlined
          linkStyle={styles.link}
          onPress={() => go(ROUTES.APP.PROFILE.RULES)}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, gap: 14, justifyContent: 'center', padding: 20 },
  picture: { height: 200, width: 200 },
  // A long word breaks instead of running off the screen.
  words: { maxWidth: '100%' },
  pills: { flexDirection: 'row', gap: 10 },
  link: { alignSelf: 'center' },
  text: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 20,
    lineHeight: 26,
    marginVertical: 16,
    textAlign: 'center',
  },
});
