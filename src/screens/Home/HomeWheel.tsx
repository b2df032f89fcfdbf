import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Confetti } from '@/components/Celebration/Confetti';
import { legible } from '@/components/common/legible';
import { Outcome } from '@/components/common/Outcome';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { AppLayout } from '@/components/layout/AppLayout';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { isYes, textOf } from '@/records/values';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { ChallengeCompleted } from './wheel/ChallengeCompleted';
import { useDayWheel } from './wheel/useDayWheel';
import { WheelBubble } from './wheel/WheelBubble';
import { WheelCoins } from './wheel/WheelCoins';
import { WheelOfFortuneNew } from './wheel/WheelOfFortuneNew';
import { WheelText } from './wheel/WheelText';

/** The wheel of the day: one turn gives a challenge, worth points until midnight. */
export default function HomeWheel() {
  const { t } = useTexts();
  const { day } = useParams(ROUTES.APP.HOME.WHEEL);
  const { width, height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const background = useBrand()((s) => s.home.defis_jour.backgroundColor, colors.defi);
  const wheel = useDayWheel(day);
  const { prizes, angle, won, fault, isWaiting } = wheel;
  const textColor = legible(colors.black, background, 4.5);
  // In landscape, the labels of a smaller wheel would overlap.
  const size = Math.min(width - 40, Math.max(height * 0.41, 220), 400);
  const hasTurned = won !== undefined && !day.achievement;
  const title = won && textOf(won.title);

  return (
    <AppLayout
      backgroundColor={background}
      backgroundImage={pictures.flash_background}
      isLoading={isWaiting}
      onClose={() => back()}
    >
      {isYes(day.completed) ? (
        <ChallengeCompleted won={won} color={textColor} />
      ) : (
        <View style={styles.page}>
          <TwoColorsTitle
            firstConfig={{
              text: t('home_wheel_title_light'),
              style: { color: legible(colors.white, background, 4.5) },
            }}
            secondConfig={{ text: ` ${t('home_wheel_title_dark')}`, style: { color: textColor } }}
            style={styles.title}
          />
          <WheelText won={won} color={textColor} />
          <View style={styles.wheel}>
            <WheelCoins />
            <WheelBubble title={title} angle={angle} segment={360 / prizes.length} />
            <WheelOfFortuneNew {...{ prizes, size, angle, won }} onPress={wheel.spin} />
          </View>
          <Outcome text={fault && t(fault)} isGood={false} keepsRoom style={styles.fault} />
          {hasTurned && <Confetti top={height * 0.6} delay={0} isStill={isStill} />}
        </View>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, gap: 12, paddingTop: 20 },
  title: { marginHorizontal: TITLE_MARGIN, textAlign: 'center' },
  fault: { marginBottom: 10, marginHorizontal: 20 },
  wheel: { alignItems: 'center', alignSelf: 'stretch', flexGrow: 1, justifyContent: 'center' },
});
