import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import type { QuizAnswerChoice } from '@/records/question';
import { colors, fonts } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';
import { AnimateOnce, moveOf } from '../AnimateOnce';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';
import { blanksOf } from '../given';
import { piecesOf } from '../sentence';
import { useAnswerColors } from '../useAnswerColors';
import type { KindProps } from './kind';

type BlankProps = Pick<KindProps, 'markOf' | 'isFinal' | 'tap'> & {
  blank: number;
  answer: QuizAnswerChoice | undefined;
  /** The longest answer: all blanks have room for it, so that filling one moves nothing. */
  widest: string;
};

/** Maximum width of an empty blank in letters, some two lines. */
const LETTERS = 40;

function Blank({ blank, answer, widest, markOf, isFinal, tap }: BlankProps) {
  const content = answer?.content ?? '';
  const room = content.length > LETTERS ? content : widest.slice(0, LETTERS);
  const mark = answer ? markOf(answer.id) : 'open';
  const { backgroundColor, color } = useAnswerColors()(mark);
  return (
    <AnimateOnce move={moveOf(mark)} style={styles.place}>
      <Pressable
        label={`${blank}: ${content || '…'}`}
        disabled={isFinal || !answer}
        onPress={() => answer && tap(answer.id)}
        style={[styles.blank, answer ? { backgroundColor } : styles.empty]}
      >
        <View aria-hidden style={styles.ghost}>
          <AnswerWords color={color}>{room}</AnswerWords>
        </View>
        <View style={styles.filling}>
          <AnswerWords color={color}>{content}</AnswerWords>
        </View>
        {/* In a battle, blanks may stay empty. */}
        <AnswerSign
          mark={isFinal && !answer ? 'wrong' : mark}
          color={color}
          size={15}
          style={styles.sign}
        />
      </Pressable>
    </AnimateOnce>
  );
}

/** A sentence with blanks, and the answers that may fill them. */
export function LearningFillQuestion(props: KindProps) {
  const { question, columns, given, markOf, scrollTarget, isFinal, tap } = props;
  const blanks = blanksOf(question);
  const answers = columns.flat();
  const contents = answers.map(({ content }) => content);
  const widest = contents.reduce((one, other) => (other.length > one.length ? other : one), '');

  function part(text: string) {
    const blank = Number(text.slice(1));
    if (!text.startsWith('#') || !blanks.includes(blank)) {
      return (
        // Screen readers have already read the whole sentence as a heading.
        <Text key={text} aria-hidden style={styles.word}>
          {text}
        </Text>
      );
    }
    const answer = answers.find(({ id }) => id === given[blank - 1]);
    return <Blank key={text} {...{ blank, answer, widest, markOf, isFinal, tap }} />;
  }

  return (
    <View style={styles.question}>
      <View style={styles.sentence}>
        {piecesOf(formatNewLine(question.question) ?? '').map(({ text, hasSpaceAfter }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice
          <View key={index} style={[styles.piece, hasSpaceAfter && styles.spaceAfter]}>
            {text
              .split(/(#\d+)/)
              .filter(Boolean)
              .map(part)}
          </View>
        ))}
      </View>
      <View style={styles.tiles}>
        {answers.map(({ id, content }) => {
          const isPlaced = given.includes(id);
          const mark = isPlaced ? 'open' : markOf(id);
          return (
            <AnswerTile
              key={id}
              isPlain
              mark={mark}
              isChosen={isPlaced}
              scrollsIntoView={id === scrollTarget && !isPlaced}
              isFinal={isFinal || isPlaced}
              onPress={() => tap(id)}
              style={styles.tile}
              tileStyle={[styles.answer, isPlaced && styles.empty]}
            >
              {(color) => (
                <>
                  <View style={[styles.words, isPlaced && styles.ghost]}>
                    <AnswerWords color={color}>{content}</AnswerWords>
                  </View>
                  <AnswerSign mark={mark} color={color} style={styles.sign} />
                </>
              )}
            </AnswerTile>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 24 },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 6 },
  piece: { alignItems: 'center', flexDirection: 'row', maxWidth: '100%' },
  spaceAfter: { marginRight: 6 },
  word: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 24 },
  place: { flexShrink: 1, maxWidth: '100%' },
  blank: {
    alignItems: 'center',
    borderRadius: 10,
    justifyContent: 'center',
    minHeight: 38,
    minWidth: 60,
    paddingHorizontal: 23,
    paddingVertical: 6,
  },
  empty: { backgroundColor: shades.chip, borderColor: shades.chip },
  ghost: { opacity: 0 },
  filling: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: { position: 'absolute', right: 3 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexBasis: '45%', flexGrow: 1 },
  words: { maxWidth: '100%' },
  answer: { borderRadius: 10, minHeight: 64, padding: 10 },
});
