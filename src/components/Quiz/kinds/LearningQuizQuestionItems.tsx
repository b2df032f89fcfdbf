import { StyleSheet, View } from 'react-native';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';
import type { KindProps } from './kind';

/** The answers one under the other; several may be right. */
export function LearningQuizQuestionItems({
  columns,
  markOf,
  scrollTarget,
  isFinal,
  tap,
}: KindProps) {
  return (
    <View style={styles.list}>
      {columns.flat().map(({ id, content }) => (
        <AnswerTile
          key={id}
          mark={markOf(id)}
          scrollsIntoView={id === scrollTarget}
          isFinal={isFinal}
          onPress={() => tap(id)}
          tileStyle={styles.tile}
        >
          {(color) => (
            <>
              <AnswerWords color={color}>{content}</AnswerWords>
              <AnswerSign mark={markOf(id)} color={color} style={styles.sign} />
            </>
          )}
        </AnswerTile>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  tile: { minHeight: 62, paddingHorizontal: 36, paddingVertical: 12 },
  sign: { position: 'absolute', right: 10 },
});
