import { type ReactNode, useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { List } from '@/components/common/List';
import { tabStop } from '@/components/common/tabStop';
import { FrameControls } from '@/components/layout/FrameControls';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { LearningQuizHeader } from '@/components/Quiz/LearningQuizHeader';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/svg';
import { colors } from '@/theme/theme';

type LearningQuizSliderHeaderProps = {
  name: string | undefined;
  brand?: string | undefined;
  pictures: readonly string[];
  onClose: () => void;
  /** Shown at the bottom of the header. */
  children?: ReactNode;
};

/** Gradient that keeps the text on the pictures readable, and ends in the black of the page. */
function Shade() {
  const name = useId();
  const stop = (offset: string, stopOpacity: number) => (
    <Stop key={offset} offset={offset} stopColor={colors.black} stopOpacity={stopOpacity} />
  );
  return (
    <View style={styles.shade}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={name} x1="0" y1="0" x2="0" y2="1">
            {[stop('0', 0.65), stop('0.5', 0.45), stop('1', 1)]}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${name})`} />
      </Svg>
    </View>
  );
}

/** Name of what a quiz is about, on its pictures. */
export function LearningQuizSliderHeader(props: LearningQuizSliderHeaderProps) {
  const { name, brand, pictures, onClose, children } = props;
  const screen = useWindowDimensions();
  // On small phones the questions need the room.
  const height = Math.min(200, Math.max(132, screen.height * 0.235));
  return (
    <View style={[styles.header, { height }]}>
      <List
        {...(name !== undefined && pictures.length > 1 && tabStop(name))}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={pictures}
        keyExtractor={(picture) => picture}
        renderItem={({ item }) => (
          <Image source={item} contentFit="cover" style={{ height, width: screen.width }} />
        )}
        style={StyleSheet.absoluteFill}
      />
      <Shade />
      <View style={styles.words}>
        <LearningQuizHeader name={name} brand={brand} />
      </View>
      <View style={styles.foot}>{children}</View>
      <FrameControls onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.black, justifyContent: 'space-between', paddingTop: 14 },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  words: { paddingHorizontal: TITLE_MARGIN, pointerEvents: 'none' },
  foot: { paddingBottom: 12, pointerEvents: 'none' },
});
