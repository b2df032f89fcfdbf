import { StyleSheet, View } from 'react-native';
import { column, GUTTER } from '@/components/layout/measures';
import { PROFILE_MODE } from '@/constants/enums';
import { isShop } from '@/records/pos';
import type { RankedMember } from '@/records/ranking';
import { RankingCard, type RankingCardProps } from './RankingCard';
import { useOpenMember } from './useOpenMember';

type RankingRowProps = Pick<RankingCardProps, 'entry' | 'isOwn' | 'isOfSponsors'> & {
  onOpen?: (member: RankedMember) => void;
};

/** A ranking row that opens the member's page, unless their profile is private. */
export function RankingRow({ entry, onOpen, ...card }: RankingRowProps) {
  const openMember = useOpenMember();
  const member = !isShop(entry) && entry.type === PROFILE_MODE.PUBLIC ? entry : undefined;

  function open(whom: RankedMember) {
    void openMember(whom);
    onOpen?.(whom);
  }

  return (
    <View style={styles.row}>
      <RankingCard {...card} entry={entry} onPress={member && (() => open(member))} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...column, paddingHorizontal: GUTTER },
});
