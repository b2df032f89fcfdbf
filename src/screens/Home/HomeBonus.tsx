import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { LearningLessonCard } from '@/components/Learning/LearningLessonCard';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { flashes } from '@/theme/firstPictures';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

/** Placeholder: which lessons count twice today is not known to any server yet. */
const lessons = [
  { id: 1, name: 'Lesson 1', brand: 'Norvanta', isCompleted: true },
  { id: 2, name: 'Lesson 2', brand: 'Norvanta', isCompleted: false },
];

const textColor = legible(colors.white, colors.bonus, 4.5);
const nothing = () => {};

/** Explains the bonus of the day. Its content is a placeholder, and nothing opens it yet. */
export default function HomeBonus() {
  const { t } = useTexts();
  return (
    <AppLayout
      backgroundColor={colors.bonus}
      backgroundImage={flashes.light}
      bottomColor={colors.white}
      onClose={() => back()}
    >
      <View style={styles.head}>
        <Image source={pictures.home.bonusofday} contentFit="contain" style={styles.picture} />
        <Title level={1} label={t('home_bonus_modal_title')} color={textColor} fontSize={28} />
        <Text style={[styles.text, { color: textColor }]}>{t('home_bonus_modal_description')}</Text>
      </View>
      <PageSheet style={styles.sheet}>
        <Title
          label={t('home_bonus_modal_lessons')}
          fontSize={18}
          textAlign="left"
          style={styles.section}
        />
        <TileRow
          data={lessons}
          keyOf={({ id }) => id}
          width={165}
          height={240}
          renderTile={({ id: _, ...lesson }) => (
            <LearningLessonCard {...lesson} picture={pictures.bonus} onPress={nothing} />
          )}
        />
        <Title
          label={t('home_bonus_modal_ranking')}
          fontSize={18}
          textAlign="left"
          style={styles.section}
        />
      </PageSheet>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, padding: 30 },
  picture: { height: 110, width: 110 },
  text: { lineHeight: 23, textAlign: 'center' },
  sheet: { gap: 24, paddingVertical: 24 },
  section: { paddingHorizontal: GUTTER },
});
