import { StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { TITLE_MARGIN } from '@/components/layout/measures';

type ProfileTabsProps<Key extends string> = {
  tabs: readonly { key: Key; label: string }[];
  tab: Key;
  setTab: (tab: Key) => void;
};

/** Tabs at the top of a profile page, between the round buttons in the corners. */
export function ProfileTabs<Key extends string>({ tabs, tab, setTab }: ProfileTabsProps<Key>) {
  return (
    <View style={styles.room}>
      <SegmentedTabs tabs={tabs} active={tab} onChange={setTab} style={styles.tabs} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', marginVertical: 8, paddingHorizontal: TITLE_MARGIN },
  tabs: { maxWidth: 320, width: '100%' },
});
