import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Celebration/Confetti';
import { Button } from '@/components/common/Button';
import { CountUp } from '@/components/common/CountUp';
import { Image } from '@/components/common/Image';
import { LiveRegion } from '@/components/common/LiveRegion';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useWaiting } from '@/components/common/useWaiting';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';

type DailyQuestionResultProps = {
  isWon: boolean;
  xp: number;
  /** Undefined if the question has no lesson. */
  openLesson: (() => unknown) | undefined;
};

/** The points won, if any, and a button that opens the question's lesson. */
export function DailyQuestionResult({ isWon, xp, openLesson }: DailyQuestionResultProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const isStill = useReducedMotion();
  const [isOpening, openPage] = useWaiting(openLesson);
  const backgroundColor = brand((s) => s.battle.backgroundColor.general, colors.tags);
  const color = legible(colors.black, backgroundColor, 4.5);
  const picture = isWon
    ? brand((s) => s.learning.images.win, pictures.quizz.win)
    : brand((s) => s.learning.images.defeat, pictures.quizz.lose);
  const title = t(
    isWon ? 'learning_quiz_result_success_title' : 'learning_quiz_result_defeat_title',
  );
  const text = isWon ? t('daily_question_won_message', { xp }) : t('daily_question_lost_message');
  return (
    <>
      <LiveRegion text={`${title} ${text}`} style={[styles.scene, { backgroundColor }]}>
        <Image source={picture} contentFit="contain" style={styles.picture} />
        <Title label={title} fontSize={26} color={color} />
        <Text style={[styles.text, { color }]}>{text}</Text>
        {isWon && (
          <View style={styles.badge}>
            <CountUp from={0} value={xp} write={(figure) => `+ ${figure} XP`} style={styles.xp} />
          </View>
        )}
      </LiveRegion>
      {openLesson && (
        <Button
          kind="secondary"
          label={t('learning_buttons_fiche')}
          loading={isOpening}
          onPress={openPage}
        />
      )}
      {isWon && <Confetti top={140} delay={0} isStill={isStill} />}
    </>
  );
}

const styles = StyleSheet.create({
  scene: {
    alignItems: 'center',
    borderRadius: 20,
    flexGrow: 1,
    gap: 8,
    justifyContent: 'center',
    padding: 16,
  },
  picture: { height: 110, width: 150 },
  text: { lineHeight: 23, textAlign: 'center' },
  badge: {
    backgroundColor: colors.defi,
    borderRadius: 24,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  xp: { color: colors.black, fontFamily: fonts.montserrat, fontSize: 24, lineHeight: 32 },
});
