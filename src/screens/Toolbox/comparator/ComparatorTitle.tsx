import { StyleSheet, useWindowDimensions } from 'react-native';
import { Title } from '@/components/common/Title';
import { WIDEST } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';

/** Beside it lies the frame's cross. */
const SIDE = 60;

export function ComparatorTitle() {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  return (
    <Title
      level={1}
      room={Math.min(width, WIDEST) - 2 * SIDE}
      label={t('toolbox_comparator_title')}
      style={styles.title}
    />
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: SIDE, paddingVertical: 16 } });
