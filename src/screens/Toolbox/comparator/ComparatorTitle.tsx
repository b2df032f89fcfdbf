/*
 * Gives the comparator's screens a shared heading of level 1, with a translated text and the
 * layout's common title margin at its sides.
 */
import { StyleSheet } from 'react-native';
import { Title } from '@/components/common/Title';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';

export function ComparatorTitle() {
  const { t } = useTexts();
  return <Title level={1} label={t('toolbox_comparator_title')} style={styles.title} />;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: TITLE_MARGIN, paddingVertical: 16 },
});
