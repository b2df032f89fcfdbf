import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { RawTeamChallenge } from '@/records/teamChallenge';

type ChallengeDatesProps = {
  challenge: Partial<Pick<RawTeamChallenge, 'start_date' | 'end_date'>>;
  style?: StyleProp<ViewStyle>;
};

/** How long a challenge runs. */
export function ChallengeDates({ challenge, style }: ChallengeDatesProps) {
  const { t } = useTexts();
  const write = useDates();
  const { start_date, end_date } = challenge;
  const isKnown = write(start_date, 'ordinal') && write(end_date, 'ordinal');
  return (
    <View style={[styles.line, style]}>
      {isKnown && (
        <>
          <Icon name="calendar" size={15} />
          <HtmlText format="markdown" style={styles.text}>
            {t('teamchallenge_banner_date', {
              day_start: write(start_date, 'ordinal'),
              month_start: write(start_date, 'month'),
              day_end: write(end_date, 'ordinal'),
              month_end: write(end_date, 'month'),
            })}
          </HtmlText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: 6, minHeight: 30 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 15 },
});
