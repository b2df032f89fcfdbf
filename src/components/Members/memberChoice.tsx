import { type FlatListProps, StyleSheet, View } from 'react-native';
import { column } from '@/components/layout/measures';
import { matcher } from '@/utils/text';
import { toggled } from '@/utils/toggled';
import { type ListedMember, MemberCard } from './MemberCard';
import { memberName } from './memberName';

type MemberChoice<Member> = {
  members: readonly Member[];
  /** Lists only members whose name contains this text, ignoring case and accents. */
  search?: string;
  /** Ids of the selected members, who stay selected while a search hides them. */
  picked: readonly number[];
  /** Called with the ids selected after a press. */
  onPick: (ids: number[]) => void;
  /** At most one member can be selected. */
  isSingle?: boolean;
  /** Background of a selected row. */
  color?: string | undefined;
};

/**
 * List props to select colleagues. The screen draws the search field itself:
 *
 *     <AppLayout list={memberChoice({ members, search, picked, onPick: setPicked })}>
 *       <Input kind="search" icon="search" value={search} onChangeText={setSearch} … />
 *     </AppLayout>
 */
export function memberChoice<Member extends ListedMember>(
  props: MemberChoice<Member>,
): FlatListProps<Member> & { data: Member[] } {
  const { members, search = '', picked, onPick, isSingle = false, color } = props;
  const isWanted = matcher(search);
  const press = (id: number) =>
    onPick(isSingle && !picked.includes(id) ? [id] : toggled(picked, id));

  return {
    data: members.filter((member) => isWanted(memberName(member))),
    keyExtractor: ({ id }) => String(id),
    renderItem: ({ item }) => (
      <View style={styles.row}>
        <MemberCard
          member={item}
          isSelected={picked.includes(item.id)}
          customSelectedColor={color}
          onPress={() => press(item.id)}
        />
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  row: column,
});
