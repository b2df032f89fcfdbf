import { StyleSheet } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Title } from '@/components/common/Title';
import { TITLE_MARGIN } from '@/components/layout/measures';

type PageTitleProps = { label: string; largest?: number };

/** The title of a page, small enough for its longest word to fit on a line. */
export function PageTitle({ label, largest = 25 }: PageTitleProps) {
  const { title } = useBattleLook();
  return <Title level={1} fontSize={largest} color={title} label={label} style={styles.title} />;
}

const styles = StyleSheet.create({ title: { marginHorizontal: TITLE_MARGIN } });
