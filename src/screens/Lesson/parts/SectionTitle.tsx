import { StyleSheet } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

export function SectionTitle({ label }: { label: string }) {
  const color = useBrand()((s) => s.learning.color.section, colors.challenge);
  return (
    <Text
      role="heading"
      aria-level={2}
      style={[styles.title, { color: legible(color, colors.white) }]}
    >
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fonts.gilroy.bold, fontSize: 20, lineHeight: 25 },
});
