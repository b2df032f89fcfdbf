import { StyleSheet, View } from 'react-native';
import { List } from '@/components/common/List';
import { TilePicture } from '@/components/molecules/TilePicture';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';
import type { KindProps } from './kind';

/** The answers as cards side by side, with or without a picture; several may be right. */
export function LearningCarouselQuestions({ columns, markOf, isFinal, tap }: KindProps) {
  return (
    <List
      horizontal
      data={columns.flat()}
      extraData={markOf}
      keyExtractor={({ id }) => String(id)}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.list}
      renderItem={({ item: { id, content, picture }, index }) => (
        <AnswerTile
          mark={markOf(id)}
          label={content ? undefined : String(index + 1)}
          isFinal={isFinal}
          onPress={() => tap(id)}
          style={styles.place}
          tileStyle={styles.card}
        >
          {(color, ground) => (
            <>
              {picture && (
                <TilePicture source={picture} style={[styles.picture, !content && styles.alone]} />
              )}
              <View style={[styles.words, !content && styles.band]}>
                {content ? <AnswerWords color={color}>{content}</AnswerWords> : null}
              </View>
              <AnswerSign mark={markOf(id)} color={color} disc={ground} style={styles.sign} />
            </>
          )}
        </AnswerTile>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // Up to the edges of the sheet, which keeps its sides free.
  list: { flexGrow: 0, marginHorizontal: -20 },
  row: { gap: 14, paddingHorizontal: 20, paddingVertical: 6 },
  place: { width: 240 },
  card: { borderRadius: 15, minHeight: 250, overflow: 'hidden' },
  picture: { borderRadius: 0, height: 160 },
  alone: { flexGrow: 1 },
  words: {
    alignItems: 'center',
    alignSelf: 'stretch',
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 24,
  },
  // Under a picture alone: its colour tells how the answer stands.
  band: { flexGrow: 0, paddingVertical: 14 },
  sign: { position: 'absolute', right: 10, top: 10 },
});
