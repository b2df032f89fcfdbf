import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { fonts } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';

type AnswerWordsProps = { children: string; color: string; fontSize?: number };

/** What an answer says, in the middle of its tile. */
export function AnswerWords({ children, color, fontSize = 16 }: AnswerWordsProps) {
  return (
    <Text style={[styles.words, { color, fontSize, lineHeight: fontSize + 5 }]}>
      {formatNewLine(children)}
    </Text>
  );
}

const styles = StyleSheet.create({
  // A long word breaks instead of running off the tile.
  words: { fontFamily: fonts.gilroy.bold, maxWidth: '100%', textAlign: 'center' },
});
