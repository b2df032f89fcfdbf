import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { fonts } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import type { KindProps } from './kind';

/** The answers one under the other; several may be right. */
export function LearningQuizQuestionItems({ columns, markOf, isFinal, tap }: KindProps) {
  return (
    <View style={styles.list}>
      {columns.flat().map(({ id, content }) => (
        <AnswerTile
          key={id}
          mark={markOf(id)}
          isFinal={isFinal}
          onPress={() => tap(id)}
          tileStyle={styles.tile}
        >
          {(color) => (
            <>
              <Text style={[styles.text, { color }]}>{formatNewLine(content)}</Text>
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
  text: { fontFamily: fonts.gilroy.bold, lineHeight: 21, textAlign: 'center' },
  sign: { position: 'absolute', right: 10 },
});
