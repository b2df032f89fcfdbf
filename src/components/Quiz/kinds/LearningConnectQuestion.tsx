import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { fonts } from '@/theme/theme';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';
import type { KindProps } from './kind';

/** Two columns, whose items are joined in pairs by two taps. A pair carries one number. */
export function LearningConnectQuestion(props: KindProps) {
  const { columns, given, markOf, scrollTarget, isFinal, tap } = props;
  const pairOf = (id: number) =>
    given.findIndex((pair) => Array.isArray(pair) && pair.includes(id)) + 1;
  const rows = Math.max(...columns.map(({ length }) => length));
  return (
    <View style={styles.rows}>
      {Array.from({ length: rows }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place
        <View key={row} style={styles.row}>
          {columns.map((column, side) => {
            const item = column[row];
            // biome-ignore lint/suspicious/noArrayIndexKey: a column too
            if (!item) return <View key={side} style={styles.place} />;
            const pair = pairOf(item.id);
            return (
              <AnswerTile
                key={item.id}
                isPlain
                mark={markOf(item.id)}
                scrollsIntoView={item.id === scrollTarget}
                isFinal={isFinal}
                onPress={() => tap(item.id)}
                style={styles.place}
                tileStyle={styles.tile}
              >
                {(color) => (
                  <>
                    <AnswerWords color={color} fontSize={15}>
                      {item.content}
                    </AnswerWords>
                    {pair > 0 && (
                      <View style={[styles.number, { borderColor: color }]}>
                        <Text style={[styles.figure, { color }]}>{String(pair)}</Text>
                      </View>
                    )}
                    <AnswerSign mark={markOf(item.id)} color={color} style={styles.sign} />
                  </>
                )}
              </AnswerTile>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  place: { flex: 1 },
  tile: { minHeight: 88, paddingBottom: 12, paddingHorizontal: 8, paddingTop: 28 },
  number: {
    alignItems: 'center',
    borderRadius: 11,
    borderWidth: 2,
    height: 22,
    justifyContent: 'center',
    left: 6,
    position: 'absolute',
    top: 6,
    width: 22,
  },
  figure: { fontFamily: fonts.gilroy.bold, fontSize: 12 },
  sign: { position: 'absolute', right: 6, top: 7 },
});
