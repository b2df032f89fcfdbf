import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

type LearningQuizHeaderProps = {
  /** What the questions are about. */
  name: string | undefined;
  brand?: string | undefined;
  titleColor?: string;
  textColor?: string;
};

/** Title of a quiz, with the name of what it is about. */
export function LearningQuizHeader({ name, brand, ...look }: LearningQuizHeaderProps) {
  const { titleColor = colors.white, textColor = colors.white } = look;
  const { t } = useTexts();
  return (
    <View style={styles.header}>
      <Title level={1} label={t('learning_quiz_title')} color={titleColor} />
      <Text numberOfLines={2} style={[styles.name, { color: textColor }]}>
        {name}
        {brand ? <Text style={styles.brand}>{` - ${brand}`}</Text> : null}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 2 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 17, lineHeight: 22, textAlign: 'center' },
  brand: { fontFamily: fonts.gilroy.light },
});
