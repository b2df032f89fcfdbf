import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { SectionTitle } from './SectionTitle';

/** Description of a product or a collection, written in Markdown. */
export function LearningDetailsDescription({ children }: { children: string }) {
  const { t } = useTexts();
  return (
    <View style={styles.part}>
      <SectionTitle label={t('learning_details_resume')} />
      <HtmlText format="markdown" style={styles.text}>
        {children}
      </HtmlText>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 10 },
  text: { color: colors.grey, lineHeight: 23 },
});
