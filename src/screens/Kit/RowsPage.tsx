import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { List } from '@/components/common/List';
import { Pressable } from '@/components/common/Pressable';
import { RoundedText } from '@/components/common/RoundedText';
import { Text } from '@/components/common/Text';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import type { Samples } from './samples';

const rows = Array.from({ length: 5000 }, (_, at) => at + 1);

/** As many rows as a large company has members. */
export function RowsPage({ name, title }: Samples) {
  return (
    <List
      data={rows}
      keyExtractor={String}
      renderItem={({ item }) => (
        <Pressable namedByContent onPress={() => {}} style={styles.row}>
          <Avatar size={50} source={pictures.battles.crown} normalSize />
          <View style={styles.words}>
            <Text oneLine style={styles.name}>
              {`${item}. ${name}`}
            </Text>
            <Text oneLine>{title}</Text>
          </View>
          <RoundedText
            backgroundColor={colors.defi}
            color={colors.profil}
          >{`${item} XP`}</RoundedText>
        </Pressable>
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 15, padding: 15 },
  words: { flex: 1 },
  name: { fontFamily: fonts.gilroy.bold },
});
