/*
 * Draws a card with a title, an optional picture and optional fact lines, as a pressable checkbox
 * or radio button, or as a plain view when there is nothing to press. The caller owns the choice:
 * a press only calls onPress, and the card changes once a new isChosen comes in. That flag sets
 * the background, and the text colour is then derived from the background.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useChallengeLook } from '../frame/useChallengeLook';

type ChoiceCardProps = {
  title: string;
  /** Width for the title, which shrinks if a word doesn't fit. */
  room?: number;
  isChosen?: boolean;
  /** Only one of the cards can be chosen. */
  isSingle?: boolean;
  isAvailable?: boolean;
  /** Undefined: the card only shows a choice. */
  onPress?: (() => void) | undefined;
  picture?: ReactNode;
  /** Lines under the title, in Markdown. */
  facts?: readonly string[];
  style?: StyleProp<ViewStyle>;
};

/** Something to choose for a challenge: in the company's colour once it is chosen. */
export function ChoiceCard({ title, isChosen = false, ...props }: ChoiceCardProps) {
  // Without a room the width limit is infinite, so only a caller that sets one can make the title
  // shrink below 16.
  const {
    room = Number.POSITIVE_INFINITY,
    isSingle = false,
    isAvailable = true,
    onPress,
    picture,
    facts = [],
    style,
  } = props;
  const { selection } = useChallengeLook();
  const backgroundColor = isChosen ? selection : colors.white;
  const color = legible(colors.profil, backgroundColor, 4.5);
  const fontSize = fittingFontSize(title, 16, room, BOLD_LETTER);
  // The caller's style comes last, so it can override the card's own layout and even its
  // background.
  const look = [styles.card, { backgroundColor }, !isAvailable && styles.dimmed, style];
  // The tick of a pressable card is drawn even when not chosen, only transparent, so that the
  // title keeps its width when the choice changes. Facts serve as their own keys and must differ
  // within one card.
  const content = (
    <>
      {picture}
      <View style={styles.words}>
        <Text numberOfLines={3} fit={false} style={[styles.title, { color, fontSize }]}>
          {title}
        </Text>
        {facts.map((fact) => (
          <HtmlText key={fact} format="markdown" style={[styles.fact, { color }]}>
            {fact}
          </HtmlText>
        ))}
      </View>
      {onPress && (
        <Icon name="check" size={20} stroke={3} color={isChosen ? color : 'transparent'} />
      )}
    </>
  );
  // A card that can't be pressed gets no role or checked state.
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable
      namedByContent
      role={isSingle ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      disabled={!isAvailable}
      onPress={onPress}
      activeOpacity={0.7}
      style={look}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: 15,
    boxShadow: shades.cardShadow,
    flexDirection: 'row',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  dimmed: { opacity: 0.4 },
  words: { flex: 1, gap: 2 },
  title: { fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  fact: { fontSize: 13, lineHeight: 17 },
});
