import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { List, type ListHandle } from '@/components/common/List';
import { TilePicture } from '@/components/molecules/TilePicture';
import type { QuizAnswerChoice } from '@/records/question';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { AnswerSign } from '../AnswerSign';
import { AnswerTile } from '../AnswerTile';
import { AnswerWords } from '../AnswerWords';
import type { KindProps } from './kind';

/** The answers as cards side by side, with or without a picture; several may be right. */
export function LearningCarouselQuestions(props: KindProps) {
  const { columns, markOf, scrollTarget, isFinal, tap } = props;
  const row = useRef<ListHandle<QuizAnswerChoice>>(null);
  const isStill = useReducedMotion();
  const answers = columns.flat();
  const middle = answers.findIndex(({ id }) => id === scrollTarget);
  useEffect(() => {
    if (middle < 0) return;
    row.current?.scrollToIndex({ animated: !isStill, index: middle, viewPosition: 0.5 });
  }, [middle, isStill]);

  return (
    <List
      ref={row}
      horizontal
      data={answers}
      getItemLayout={(_, index) => ({ index, length: WIDTH, offset: SIDE + index * (WIDTH + GAP) })}
      extraData={markOf}
      keyExtractor={({ id }) => String(id)}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.list}
      renderItem={({ item: { id, content, picture }, index }) => (
        <AnswerTile
          mark={markOf(id)}
          label={content ? undefined : String(index + 1)}
          scrollsIntoView={id === scrollTarget}
          isFinal={isFinal}
          onPress={() => tap(id)}
          style={styles.place}
          tileStyle={styles.card}
        >
          {(color, background) => (
            <>
              {picture && (
                <TilePicture source={picture} style={[styles.picture, !content && styles.alone]} />
              )}
              <View style={[styles.words, !content && styles.band]}>
                {content ? <AnswerWords color={color}>{content}</AnswerWords> : null}
              </View>
              <AnswerSign mark={markOf(id)} color={color} disc={background} style={styles.sign} />
            </>
          )}
        </AnswerTile>
      )}
    />
  );
}

const WIDTH = 240;
const GAP = 14;
const SIDE = 20;

const styles = StyleSheet.create({
  // Scroll up to the edges of the sheet, across its padding.
  list: { flexGrow: 0, marginHorizontal: -SIDE },
  row: { gap: GAP, paddingHorizontal: SIDE, paddingVertical: 6 },
  place: { width: WIDTH },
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
  // A strip below a picture without text: its colour shows the answer's mark.
  band: { flexGrow: 0, paddingVertical: 14 },
  sign: { position: 'absolute', right: 10, top: 10 },
});
