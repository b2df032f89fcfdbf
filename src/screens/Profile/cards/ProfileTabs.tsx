import { StyleSheet } from 'react-native';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { useGround } from '@/components/layout/ground';

type ProfileTabsProps<Key extends string> = {
  tabs: readonly { key: Key; label: string }[];
  tab: Key;
  setTab: (tab: Key) => void;
};

/** The faces of a profile page, on the company's colour, between the frame's round buttons. */
export function ProfileTabs<Key extends string>({ tabs, tab, setTab }: ProfileTabsProps<Key>) {
  return (
    <SegmentedTabs
      tabs={tabs}
      active={tab}
      onChange={setTab}
      on={useGround()}
      style={styles.tabs}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'center', marginVertical: 8, maxWidth: 320, width: '69%' },
});
