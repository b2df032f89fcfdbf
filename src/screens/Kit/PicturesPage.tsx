import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { pictures } from '@/theme/pictures';
import { Specimen } from './Specimen';

type Pictures = { [name: string]: number | Pictures };

/** A picture is a number on phones, and an object with a `uri` in browsers. */
const isGroup = (entry: number | Pictures): entry is Pictures =>
  typeof entry === 'object' && !('uri' in entry);

const named = (group: Pictures, path = ''): [name: string, source: number][] =>
  Object.entries(group).flatMap(([name, entry]) =>
    isGroup(entry) ? named(entry, `${path}${name}.`) : [[path + name, entry]],
  );

/** All built-in pictures with their names in the code. */
export function PicturesPage() {
  return (
    <Specimen name="pictures">
      <View style={styles.all}>
        {named(pictures).map(([name, source]) => (
          <View key={name} style={styles.one}>
            <Image source={source} contentFit="contain" style={styles.picture} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </Specimen>
  );
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  one: { alignItems: 'center', gap: 4, width: 104 },
  picture: { height: 56, width: 56 },
  name: { fontSize: 11, textAlign: 'center' },
});
