import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { TypingTextAdvanced } from '@/components/common/TypingTextAdvanced';
import { useTexts } from '@/localization/useTexts';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { ChatMessage } from '@/records/chat';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Draws the assistant's picture beside its message. */
function Reply({ children }: { children: ReactNode }) {
  const brand = useBrand();
  return (
    <View style={styles.reply}>
      <Image
        source={brand((s) => s.toolbox.images.chatbot, pictures.toolbox.chatbot)}
        contentFit="contain"
        style={styles.picture}
      />
      {children}
    </View>
  );
}

/** `isNew`: the latest message, which appears letter by letter. */
export function Bubble({ message, isNew }: { message: ChatMessage; isNew: boolean }) {
  const { from, response } = message;
  const words = <Text style={styles.words}>{response}</Text>;
  if (from === 'me') return <View style={styles.question}>{words}</View>;
  return (
    <Reply>
      <View style={styles.room}>
        {isNew ? <TypingTextAdvanced fullText={response} style={styles.words} /> : words}
      </View>
    </Reply>
  );
}

/** Placeholder until the answer arrives. */
export function Thinking() {
  const { t } = useTexts();
  return (
    <Reply>
      <View role="status" aria-label={t('common_loading')} style={styles.wait}>
        <AnimatedView style={[styles.dot, moves.beat]} />
      </View>
    </Reply>
  );
}

const moves = keyframes({
  beat: {
    animationDirection: 'alternate',
    animationDuration: '500ms',
    animationIterationCount: 'infinite',
    animationName: {
      from: { opacity: 1, transform: [{ scale: 1 }] },
      to: { opacity: 0.5, transform: [{ scale: 1.5 }] },
    },
  },
});

const styles = StyleSheet.create({
  question: {
    alignSelf: 'flex-end',
    backgroundColor: shades.chip,
    borderRadius: 10,
    borderBottomRightRadius: 0,
    marginTop: 10,
    maxWidth: '80%',
    padding: 10,
  },
  reply: { flexDirection: 'row', gap: 10, marginTop: 10, paddingVertical: 10 },
  picture: { height: 38, width: 35 },
  // Full width from the first letter: a tap anywhere in it shows the whole answer.
  room: { flexShrink: 1, paddingTop: 7, width: '80%' },
  words: {
    color: colors.black,
    flexShrink: 1,
    fontFamily: fonts.gilroy.light,
    lineHeight: 24,
  },
  wait: { height: 38, justifyContent: 'center', paddingLeft: 6 },
  dot: { backgroundColor: colors.black, borderRadius: 8, height: 15, width: 15 },
});
