import { StyleSheet } from 'react-native';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';

type ProfileTabsProps<Key extends string> = {
  tabs: readonly { key: Key; label: string }[];
  tab: Key;
  setTab: (tab: Key) => void;
};

/** The faces of a profile page, on the company's colour, between the frame's round buttons. */
export function ProfileTabs<Key extends string>({ tabs, tab, setTab }: ProfileTabsProps<Key>) {
  return <SegmentedTabs tabs={tabs} active={tab} onChange={setTab} style={styles.tabs} />;
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'center', marginVertical: 8, maxWidth: 320, width: '69%' },
});
