import { StyleSheet, View } from 'react-native';
import { formatNewLine } from '@/utils/text';
import { AnimateOnce } from '../AnimateOnce';
import { BinaryAnswer, QuestionCard } from './BinaryParts';
import type { KindProps } from './kind';

/** An older design, which no screen uses: two answers side by side below the question. */
export function LearningBinaryQuestion(props: KindProps) {
  const { question, columns, given, markOf, isFinal, tap } = props;
  const isWrong = given.some((id) => typeof id === 'number' && markOf(id) === 'wrong');
  return (
    <View role="radiogroup" aria-label={formatNewLine(question.question)} style={styles.column}>
      <AnimateOnce key={question.id} move="enter">
        <QuestionCard text={question.question} />
      </AnimateOnce>
      <View style={styles.row}>
        {columns.flat().map((answer) => (
          <BinaryAnswer
            key={answer.id}
            answer={answer}
            mark={isWrong && answer.isCorrect ? 'missed' : markOf(answer.id)}
            isFinal={isFinal}
            onPress={() => tap(answer.id)}
            style={styles.answer}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
