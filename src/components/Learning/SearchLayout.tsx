/*
 * Wraps `AppLayout` for pages with a search field. The outer component splits its props: four go
 * to the header, and the rest pass to the layout along with the brand's search background and a
 * fixed picture. The header then asks for the background through a hook and fits its colours to
 * it. The caller keeps the query and gets each edit through `onSearch`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { CloseButton } from '@/components/common/CloseButton';
import { Input } from '@/components/common/Input';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { back } from '@/navigation/navigate';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type SearchHeaderProps = {
  /** Title in two parts, such as "Find" and "in the technical sheet". */
  title: readonly [string, string];
  placeholder: string;
  query: string;
  onSearch: (query: string) => void;
};

/**
 * The background isn't among the props: it comes from `useBackground`, and all three colours below
 * depend on it.
 */
function SearchHeader({ title: [what, where], placeholder, query, onSearch }: SearchHeaderProps) {
  const textColor = useTextColor();
  const background = useBackground();
  const first = textColor((s) => s.learning.search.titlePart1, colors.defi, background);
  const second = textColor((s) => s.learning.search.titlePart2, colors.white, background);
  // Colours the typed text and the close button, and picks the placeholder's shade: `shades.hint`
  // if this is still white, grey if `legible` had to change it.
  const text = legible(colors.white, background, 4.5);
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
 * The three omitted props are set by this layout, so passing one is a type error. `typeof
 * AppLayout<Row>` carries the caller's row type through to the layout's own props.
 */
type SearchLayoutProps<Row> = SearchHeaderProps &
  Omit<ComponentProps<typeof AppLayout<Row>>, 'header' | 'backgroundColor' | 'backgroundImage'>;

/** Layout of the pages that search the catalogue or a lesson. */
export function SearchLayout<Row>(props: SearchLayoutProps<Row>) {
  // Taking these four out leaves in `frame` only what is meant for `AppLayout`. A new header prop
  // has to be named here and passed on below, or it would end up in the layout instead.
  const { title, placeholder, query, onSearch, ...frame } = props;
  // The brand's search background, or `colors.challenge` as the fallback.
  const background = useBrand()((s) => s.learning.backgroundColor.search, colors.challenge);
  return (
    <AppLayout
      {...frame}
      backgroundColor={background}
      backgroundImage={flashes.light}
      header={<SearchHeader {...{ title, placeholder, query, onSearch }} />}
    />
  );
}

/**
 * The gap of 12 separates the title row from the field, while the gap of 10 in `top` separates the
 * title from the close button.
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
