import { StyleSheet } from 'react-native';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { useGround } from '@/components/layout/ground';
import { Filters } from '@/components/molecules/Filters';
import type { Values } from '@/localization/translate';
import { colors } from '@/theme/theme';

type ProfileTabsProps<Key extends string> = {
  tabs: readonly { key: Key; payload?: Values }[];
  tab: Key;
  setTab: (tab: Key) => void;
  /** What the keys of their texts begin with. */
  source: string;
};

/** The faces of a profile page, on the company's colour, between the frame's round buttons. */
export function ProfileTabs<Key extends string>({ tabs, tab, ...props }: ProfileTabsProps<Key>) {
  const ink = legible(colors.white, useGround(), 4.5);
  return (
    <Filters
      categories={tabs}
      category={tab}
      setCategory={props.setTab}
      source={props.source}
      colors={{ active: ink, inactive: ink === colors.white ? shades.hint : colors.grey }}
      contentContainerStyle={styles.tabs}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { height: 60, justifyContent: 'center', marginHorizontal: 60 },
  tabs: { flexGrow: 1, justifyContent: 'center' },
});
