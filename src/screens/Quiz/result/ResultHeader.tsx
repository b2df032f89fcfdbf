import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Confetti } from '@/components/Celebration/Confetti';
import { LANDING_MS, MedalScene } from '@/components/Celebration/MedalScene';
import { PopIn } from '@/components/Celebration/PopIn';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { RawQuizMedal } from '@/records/quiz';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { medalOf } from '../medalOf';

const TOP = 30;

/** On small phones the score needs the room. */
function useMedalSize() {
  const { height } = useWindowDimensions();
  return Math.min(210, Math.max(112, height * 0.4 - 140));
}

/** Confetti from the medal, over the whole page. */
export function ResultConfetti({ isStill }: { isStill: boolean }) {
  const top = TOP + useMedalSize() / 2;
  return <Confetti top={top} delay={LANDING_MS - 60} isStill={isStill} />;
}

type ResultHeaderProps = {
  isWon: boolean;
  /** The medal won, if it is new. */
  medal: RawQuizMedal['name'] | undefined;
  /** The quiz of a challenge has no medals. */
  isChallenge: boolean;
  isStill: boolean;
};

/** Title of the result, with a medal for a won quiz or a sad picture for a lost one. */
export function ResultHeader({ isWon, medal, isChallenge, isStill }: ResultHeaderProps) {
  const { t } = useTexts();
  const background = useBackground();
  const lost = useBrand()((s) => s.learning.images.defeat, pictures.quizz.lose);
  const size = useMedalSize();
  const color = legible(colors.white, background, 3);

  function words(): [title: string, text?: string] {
    if (!isWon) {
      return [t('learning_quiz_result_defeat_title'), t('learning_quiz_result_defeat_description')];
    }
    const title = t('learning_quiz_result_success_title');
    if (isChallenge) return [title];
    if (!medal) return [title, t('learning_quiz_result_success_retry_description')];
    const names = {
      GOLD: t('learning_quiz_result_gold'),
      SILVER: t('learning_quiz_result_silver'),
      BRONZE: t('learning_quiz_result_bronze'),
    };
    return [title, t('learning_quiz_result_success_description', { item: names[medal] ?? medal })];
  }

  const [title, text] = words();
  const isFlying = isWon && !isStill;
  return (
    <View style={styles.head}>
      {isWon ? (
        <MedalScene
          picture={medalOf(medal ?? 'GOLD').icon}
          size={size}
          isNew={medal !== undefined}
          isStill={isStill}
        />
      ) : (
        <AnimatedView style={!isStill && moves.sigh}>
          <Image source={lost} contentFit="contain" style={{ height: size, width: size * 1.3 }} />
        </AnimatedView>
      )}
      <PopIn isFlying={isFlying} style={styles.words}>
        <Title level={1} label={title} fontSize={33} color={color} />
        {text ? <Text style={[styles.text, { color }]}>{text}</Text> : null}
      </PopIn>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, paddingTop: TOP, pointerEvents: 'none' },
  words: { alignItems: 'center', gap: 6, paddingHorizontal: 24 },
  text: { fontFamily: fonts.gilroy.regular, fontSize: 18, lineHeight: 24, textAlign: 'center' },
});

const moves = keyframes({
  sigh: {
    animationDuration: '2.6s',
    animationIterationCount: 'infinite',
    animationName: {
      '0%': { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
      '30%': { transform: [{ translateY: 5 }, { rotate: '-4deg' }] },
      '70%': { transform: [{ translateY: 5 }, { rotate: '4deg' }] },
      '100%': { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
    },
    animationTimingFunction: 'ease-in-out',
  },
});
