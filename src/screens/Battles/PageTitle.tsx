import { StyleSheet, useWindowDimensions } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Title } from '@/components/common/Title';
import { wordSize } from '@/components/common/wordSize';

/** What the cross that closes the page takes, and as much at the other side. */
const SIDE = 60;
const SMALLEST = 18;

type PageTitleProps = { label: string; largest?: number };

/** The title of a page. It is as large as its longest word allows, which should not be broken. */
export function PageTitle({ label, largest = 25 }: PageTitleProps) {
  const { title } = useBattleLook();
  const room = useWindowDimensions().width - 2 * SIDE;
  return (
    <Title
      level={1}
      fontSize={Math.max(SMALLEST, wordSize(label, largest, room))}
      color={title}
      label={label}
      style={styles.title}
    />
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: SIDE } });
