import { type FlatListProps, StyleSheet, View } from 'react-native';
import { column } from '@/components/layout/measures';
import { matcher } from '@/utils/text';
import { toggled } from '@/utils/toggled';
import { type ListedMember, MemberCard } from './MemberCard';
import { memberName } from './memberName';

type MemberChoice<Member> = {
  members: readonly Member[];
  /** Lists only those whose name holds it, accents and capitals aside. */
  search?: string;
  /** The ids of those who are ticked. Who is ticked stays so while a search hides them. */
  picked: readonly number[];
  /** Told the ids that are ticked after a press. */
  onPick: (ids: number[]) => void;
  /** One at most can be ticked. */
  isSingle?: boolean;
  /** Background of a ticked row. */
  color?: string | undefined;
};

/**
 * Colleagues to tick, as the rows of a screen. The search field is the screen's own:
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
