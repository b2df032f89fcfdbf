import { StyleSheet, View } from 'react-native';
import { column, GUTTER } from '@/components/layout/measures';
import { RankingCard } from '@/components/Members/RankingCard';
import { useOpenMember } from '@/components/Members/useOpenMember';
import { PROFILE_MODE } from '@/constants/enums';
import { isShop } from '@/records/pos';
import type { RankingEntry } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';

type RankingRowProps = { entry: RankingEntry; isOwn: boolean };

/** A row that leads to the member's page, unless the member keeps it to themselves. */
export function RankingRow({ entry, isOwn }: RankingRowProps) {
  const openMember = useOpenMember();
  const isOpen = !isShop(entry) && entry.type === PROFILE_MODE.PUBLIC;

  function open() {
    if (isShop(entry)) return;
    void openMember(entry);
    fanalytics.logEvent('ranking_user_event', {
      screen: 'ranking_view_globale',
      id_user: String(entry.id),
    });
  }

  return (
    <View style={styles.row}>
      <RankingCard entry={entry} isOwn={isOwn} onPress={isOpen ? open : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...column, paddingHorizontal: GUTTER },
});
