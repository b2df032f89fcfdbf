/*
 * Supplies the colours of search pages and the head that uses them: a title in two colours, a
 * close button and a search field. The hook picks the background first and fits the other colours
 * to it. The head paints no background itself, so the page around it has to use `ground`. The text
 * of the search belongs to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/common/CloseButton';
import { Input } from '@/components/common/Input';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { column, GUTTER } from '@/components/layout/measures';
import { back } from '@/navigation/navigate';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** The colours of the pages that search in what there is to learn. */
export function useSearchColors() {
  const brand = useBrand();
  // This comes first because the three colours returned beside it are all checked against it.
  const ground = brand((s) => s.learning.backgroundColor.search, colors.challenge);
  const first = brand((s) => s.learning.search.titlePart1, colors.defi);
  const second = brand((s) => s.learning.search.titlePart2, colors.white);
  return {
    ground,
    first: legible(first, ground),
    second: legible(second, ground),
    text: legible(colors.white, ground),
  };
}

type SearchHeadProps = {
  /** What is done, and where: "Find", "in the technical sheet". */
  title: readonly [string, string];
  placeholder: string;
  /**
   * The field shows this value, so typed text stays only if the caller stores what `onSearch` gets
   * and passes it back here.
   */
  query: string;
  onSearch: (query: string) => void;
};

/** Heads such a page, and takes what is looked for. */
export function SearchHead({
  title: [what, where],
  placeholder,
  query,
  onSearch,
}: SearchHeadProps) {
  // `text` also decides the placeholder's colour: if white came back unchanged, the placeholder
  // takes `shades.hint`, otherwise grey.
  const { first, second, text } = useSearchColors();
  return (
    <View style={styles.head}>
      <View style={styles.top}>
        <TwoColorsTitle
          firstConfig={{ text: what, style: { color: first } }}
          secondConfig={{ text: ` ${where}`, style: { color: second } }}
          style={styles.title}
        />
        <CloseButton size={40} color={text} onPress={() => back()} />
      </View>
      <Input
        autoFocus
        icon="search"
        color={text}
        value={query}
        onChangeText={onSearch}
        placeholder={placeholder}
        placeholderTextColor={text === colors.white ? shades.hint : colors.grey}
        enterKeyHint="search"
      />
    </View>
  );
}

/**
 * `column` is spread first, so the keys after it win over any of the same name. The title's `flex`
 * pushes the close button to the far edge.
 */
const styles = StyleSheet.create({
  head: {
    ...column,
    gap: 12,
    paddingBottom: 8,
    paddingHorizontal: GUTTER,
    paddingTop: 12,
  },
  top: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  title: { flex: 1 },
});
