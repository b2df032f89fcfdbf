import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Pressable } from '@/components/common/Pressable';
import { Shrink } from '@/components/common/Shrink';
import { SwipeRow } from '@/components/common/SwipeRow';
import { Text } from '@/components/common/Text';
import { TrashButton } from '@/components/common/TrashButton';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { TilePicture } from '@/components/molecules/TilePicture';
import { TileRow } from '@/components/molecules/TileRow';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

export function MotionPage({ name, sentence }: Samples) {
  const [numbers, setNumbers] = useState([1, 2, 3, 4]);
  const rows = useRowsWithExit(numbers, (number) => number);
  const [isOpen, setIsOpen] = useState(false);
  const remove = (number: number) => setNumbers(numbers.filter((other) => other !== number));
  return (
    <>
      <Specimen name="useRowsWithExit, Shrink: press a row to remove it">
        <View>
          {rows.map(({ key, item, isLeaving }) => (
            <Shrink key={key} isLeaving={isLeaving}>
              <Card
                backgroundColor={colors.tags}
                padding={15}
                onPress={() => remove(item)}
                namedByContent
                style={styles.row}
              >
                <Text>{`${item}. ${sentence}`}</Text>
              </Card>
            </Shrink>
          ))}
        </View>
      </Specimen>
      <Specimen name="SwipeRow, TrashButton: pull it to the left, or press the dots">
        <SwipeRow
          label={sentence}
          hints
          isOpen={isOpen}
          onChange={setIsOpen}
          behind={<TrashButton onDelete={() => setIsOpen(false)} />}
        >
          <Card backgroundColor={colors.white} padding={30}>
            <Text>{sentence}</Text>
          </Card>
        </SwipeRow>
      </Specimen>
      <Specimen name="TileRow: the same, lying">
        <View style={styles.wide}>
          <TileRow
            data={numbers}
            keyOf={String}
            width={130}
            height={130}
            renderTile={(number) => (
              <Pressable label={`${name} ${number}`} onPress={() => remove(number)}>
                <TilePicture source={pictures.battles.crown} style={styles.tile} />
              </Pressable>
            )}
          />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  row: { boxShadow: 'none', marginBottom: 10 },
  wide: { marginHorizontal: -20 },
  tile: { height: 130 },
});
