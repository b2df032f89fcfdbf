import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { StepDot } from './StepDot';

export const SLIDES = [1, 2, 3] as const;

interface OnboardingSlidesProps {
  current: number;
  onChange: (slide: number) => void;
}

/** Three slides to swipe through. They begin anew when the member comes back to them. */
export function OnboardingSlides({ current, onChange }: OnboardingSlidesProps) {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(useWindowDimensions().width);

  useLayoutEffect(() => {
    if (isFocused) pager.current?.scrollTo({ x: 0, animated: false });
  }, [isFocused]);

  return (
    <>
      <ScrollView
        ref={pager}
        // The arrow keys swipe too.
        tabIndex={0}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={20}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => {
          const slide = Math.round(nativeEvent.contentOffset.x / width) + 1;
          if (slide !== current) onChange(slide);
        }}
        style={styles.pager}
      >
        {SLIDES.map((slide) => (
          <View key={slide} style={[styles.slide, { width }]}>
            <Title label={t(`onboarding_step_${slide}_title`)} color={colors.white} level={1} />
            <Text style={styles.description}>{t(`onboarding_step_${slide}_description`)}</Text>
          </View>
        ))}
      </ScrollView>
      <View role="tablist" style={styles.dots}>
        {SLIDES.map((slide) => (
          <StepDot
            key={slide}
            label={t(`onboarding_step_${slide}_title`)}
            isCurrent={slide === current}
            // A mouse can't swipe.
            onPress={() => pager.current?.scrollTo({ x: (slide - 1) * width })}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // All of the page under the logo can be swiped.
  pager: { flexGrow: 1 },
  slide: { gap: 12, paddingHorizontal: 20 },
  description: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    textAlign: 'center',
  },
  dots: { flexDirection: 'row', justifyContent: 'center' },
});
