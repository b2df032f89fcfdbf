import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { column, GUTTER } from '@/components/layout/measures';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { FormLink } from '@/records/form';
import { colors, fonts } from '@/theme/theme';

/** A form in the list, with its author and date. */
export function FormCard({ form, onPress }: { form: FormLink; onPress: () => void }) {
  const { t } = useTexts();
  const date = useDates()(form.createdAt, 'longDate');
  const creator = form.creator.fullname;
  return (
    <View style={styles.row}>
      <Card
        horizontal
        namedByContent
        onPress={onPress}
        backgroundColor={colors.white}
        style={styles.card}
      >
        <View style={styles.words}>
          <Text style={styles.name}>{form.name}</Text>
          <Text style={styles.more}>{date ? t('toolbox_forms_created_at', { date }) : ' '}</Text>
          {creator ? <Text style={styles.more}>{t('toolbox_forms_by', { creator })}</Text> : null}
        </View>
        <Icon name="qr-code" size={24} color={colors.grey} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...column,
    paddingHorizontal: GUTTER,
    paddingVertical: 6,
  },
  card: { alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 2 },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 21 },
  more: { color: colors.grey, fontFamily: fonts.gilroy.light, fontSize: 13, lineHeight: 17 },
});
