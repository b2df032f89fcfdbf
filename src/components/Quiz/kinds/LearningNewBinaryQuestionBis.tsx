import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { colors, fonts, theme } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { Moved, moveOf } from '../Moved';
import { useAnswerColors } from '../useAnswerColors';
import type { KindProps } from './kind';

/** The question on a card between two answers. The chosen one takes the card in. */
export function LearningNewBinaryQuestionBis(props: KindProps) {
  const { question, columns, given, markOf, isFinal, tap } = props;
  const colorsOf = useAnswerColors();
  const [above, below] = columns.flat();
  const chosen = [above, below].find((answer) => answer && given.includes(answer.id));
  const mark = chosen && markOf(chosen.id);

  const answerTile = (answer: typeof above) =>
    answer && (
      <AnswerTile
        isOneOf
        mark={markOf(answer.id)}
        isFinal={isFinal}
        onPress={() => tap(answer.id)}
        style={styles.front}
        tileStyle={styles.answer}
      >
        {(color) => (
          <>
            <Text style={[styles.text, { color }]}>{formatNewLine(answer.content)}</Text>
            <AnswerSign mark={markOf(answer.id)} color={color} style={styles.sign} />
          </>
        )}
      </AnswerTile>
    );

  return (
    <View role="radiogroup" aria-label={formatNewLine(question.question)} style={styles.column}>
      {answerTile(above)}
      <Moved move={moveOf(mark)}>
        {mark && (
          <View
            style={[
              styles.zone,
              chosen === above ? styles.upwards : styles.downwards,
              { backgroundColor: colorsOf(mark).backgroundColor },
            ]}
          />
        )}
        <View style={styles.card}>
          <Text style={styles.question}>{formatNewLine(question.question) || '-'}</Text>
        </View>
      </Moved>
      {answerTile(below)}
    </View>
  );
}

const GAP = 14;
const CORNER = 20;

const styles = StyleSheet.create({
  column: { gap: GAP },
  // Over the zone, which begins under the answer.
  front: { zIndex: 1 },
  answer: { minHeight: 66, paddingHorizontal: 44, paddingVertical: 12 },
  text: { fontFamily: fonts.gilroy.bold, textAlign: 'center' },
  sign: { position: 'absolute', right: 17 },
  zone: { borderRadius: CORNER, left: 0, position: 'absolute', right: 0 },
  upwards: { bottom: -GAP / 2, top: -GAP - 2 * CORNER },
  downwards: { bottom: -GAP - 2 * CORNER, top: -GAP / 2 },
  card: {
    alignSelf: 'center',
    backgroundColor: colors.white,
    borderRadius: CORNER,
    boxShadow: theme.shadow,
    justifyContent: 'center',
    minHeight: 150,
    padding: 20,
    width: '92%',
  },
  question: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 19,
    lineHeight: 25,
    textAlign: 'center',
  },
});
