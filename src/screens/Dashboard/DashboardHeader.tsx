import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Title } from '@/components/common/Title';
import { column, GUTTER } from '@/components/layout/measures';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';

/** Title of the page, and the date from which its figures count. */
export function DashboardHeader({ since }: { since: string | null }) {
  const { t } = useTexts();
  const date = useDates()(since, 'longDate');
  return (
    <View style={styles.head}>
      <Title level={1} fontSize={24} textAlign="left" label={t('DBManager_rubrique_title')} />
      <HtmlText format="markdown" style={styles.period}>
        {date ? t('DBManager_activity_date', { value: date }) : ' '}
      </HtmlText>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    ...column,
    gap: 4,
    paddingBottom: 14,
    paddingLeft: GUTTER,
    // Leaves room for the close button.
    paddingRight: 65,
    paddingTop: 16,
  },
  period: { fontSize: 15, lineHeight: 20 },
});
