import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { BackHeader } from '@/components/layout/BackHeader';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type LearningStatisticsHeaderProps = {
  name: string | undefined;
  brandName: string | undefined;
  onClose: () => void;
};

/** Title with the name and brand of the lesson, and a back button. */
export function LearningStatisticsHeader(props: LearningStatisticsHeaderProps) {
  const { name, brandName, onClose } = props;
  const { t } = useTexts();
  const brand = useBrand();
  const first = brand((s) => s.learning.product.stat.titlePart1, colors.challenge);
  const second = brand((s) => s.learning.product.stat.titlePart2, colors.black);
  return (
    <BackHeader onBack={onClose}>
      <View style={styles.words}>
        <TwoColorsTitle
          firstConfig={{
            text: t('learning_statistics_title_first'),
            style: { color: legible(first, colors.white) },
          }}
          secondConfig={{
            text: ` ${t('learning_statistics_title_second')}`,
            style: { color: legible(second, colors.white) },
          }}
          style={styles.title}
        />
        <Text style={styles.name}>
          {name}
          {brandName ? <Text style={styles.brand}>{` - ${brandName}`}</Text> : null}
        </Text>
      </View>
    </BackHeader>
  );
}

const styles = StyleSheet.create({
  words: { gap: 4 },
  title: { textAlign: 'center' },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, textAlign: 'center' },
  brand: { fontFamily: fonts.gilroy.light },
});
