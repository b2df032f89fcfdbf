import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { isComputer } from '@/platform/isComputer';
import { colors } from '@/theme/theme';
import { matcher } from '@/utils/text';
import { Icon } from './Icon';
import { Input } from './Input';
import { List } from './List';
import { LiveRegion } from './LiveRegion';
import { Pressable } from './Pressable';
import { Sheet } from './Sheet';
import { Spinner } from './Spinner';
import { Text } from './Text';

export type Option = { label: string; value: string | number };

/** How a list is searched, and what it shows if nothing is found. */
export type SelectSearch = {
  searchable?: boolean;
  searchablePlaceholder?: string;
  /** If given, the caller searches, and `items` are the results. */
  onSearch?: ((text: string) => void) | undefined;
  emptySearchLabel?: string;
  /** The items are being loaded. */
  loading?: boolean;
};

type SelectSheetProps<Item> = SelectSearch & {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  items: readonly Item[];
  isChosen: (item: Item) => boolean;
  choose: (item: Item) => void;
  multiple: boolean;
  icon?: ((item: Item) => ReactNode) | undefined;
};

/** The choices of a drop-down, in a sheet. */
export function SelectSheet<Item extends Option>(props: SelectSheetProps<Item>) {
  const { isOpen, onClose, title, items, searchable, onSearch, multiple } = props;
  const [search, setSearch] = useState('');
  const { t } = useTexts();
  const isWanted = matcher(search);
  const found = onSearch ? items : items.filter(({ label }) => isWanted(label));
  return (
    <Sheet isVisible={isOpen} onClose={onClose} title={title} isFlex>
      {searchable && (
        <Input
          kind="search"
          icon="search"
          // On phones, open the keyboard only if there is no list yet that it would cover.
          autoFocus={isComputer || (onSearch !== undefined && items.length === 0)}
          value={search}
          onChangeText={(text) => {
            setSearch(text);
            onSearch?.(text);
          }}
          placeholder={props.searchablePlaceholder ?? t('common_search')}
          placeholderTextColor={colors.grey}
          color={colors.profil}
          backgroundColor={colors.inactive}
          style={styles.search}
        />
      )}
      <List
        data={found}
        keyExtractor={({ value }) => String(value)}
        renderItem={({ item }) => (
          <Pressable
            role={multiple ? 'checkbox' : 'radio'}
            aria-checked={props.isChosen(item)}
            label={item.label}
            onPress={() => props.choose(item)}
            style={styles.row}
          >
            {props.icon?.(item)}
            <Text style={styles.label}>{item.label}</Text>
            {props.isChosen(item) && <Icon name="check" size={20} />}
          </Pressable>
        )}
        ListEmptyComponent={
          props.loading ? (
            <Spinner />
          ) : (
            <LiveRegion
              text={props.emptySearchLabel ?? t('common_no_result')}
              textStyle={styles.empty}
            />
          )
        }
        style={styles.list}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  search: { alignSelf: 'center', marginTop: 15, width: '90%' },
  // The minimum height keeps the rows in place while a search narrows the list.
  list: { flexGrow: 0, flexShrink: 1, marginTop: 10, minHeight: 220 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  label: { flex: 1 },
  empty: { color: colors.grey, padding: 20, textAlign: 'center' },
});
