import { StyleSheet, useWindowDimensions } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Title } from '@/components/common/Title';

/** What the cross that closes the page takes, and as much at the other side. */
const SIDE = 60;
const SMALLEST = 18;
/** How wide a capital letter is, for its size. */
const LETTER = 0.82;

/** Japanese and Chinese break anywhere. */
const WORDS = /[^\s\u2e80-\ud7ff\uf900-\uffef]+/g;

type PageTitleProps = { label: string; largest?: number };

/** The title of a page. It is as large as its longest word allows, which should not be broken. */
export function PageTitle({ label, largest = 25 }: PageTitleProps) {
  const { title } = useBattleLook();
  const room = useWindowDimensions().width - 2 * SIDE;
  const longest = Math.max(1, ...(label.match(WORDS) ?? []).map((word) => word.length));
  const fitting = Math.floor(room / (longest * LETTER));
  return (
    <Title
      level={1}
      fontSize={Math.max(SMALLEST, Math.min(largest, fitting))}
      color={title}
      label={label}
      style={styles.title}
    />
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: SIDE } });
