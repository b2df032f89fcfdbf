import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/common/Text';
import type { QuizAnswerChoice } from '@/records/question';
import { colors, fonts, theme } from '@/theme/theme';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { formatNewLine } from '@/utils/text';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';

/** The question on a white card. */
export function QuestionCard({ text }: { text: string | undefined }) {
  return (
    // Screen readers have already read the question as a heading.
    <View aria-hidden style={styles.card}>
      <Text style={styles.question}>{formatNewLine(text) || '-'}</Text>
    </View>
  );
}

type BinaryAnswerProps = {
  answer: QuizAnswerChoice;
  mark: AnswerMark;
  isFinal: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One of the two answers. */
export function BinaryAnswer({ answer, mark, ...tile }: BinaryAnswerProps) {
  return (
    <AnswerTile isOneOf mark={mark} {...tile} tileStyle={styles.answer}>
      {(color) => (
        <>
          <AnswerWords color={color}>{answer.content}</AnswerWords>
          <AnswerSign mark={mark} color={color} style={styles.sign} />
        </>
      )}
    </AnswerTile>
  );
}

export const CORNER = 20;

const styles = StyleSheet.create({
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
  answer: { minHeight: 66, paddingHorizontal: 32, paddingVertical: 12 },
  sign: { position: 'absolute', right: 9 },
});
