import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import battle from '@/assets/pictures/slide_battle.webp';
import lesson from '@/assets/pictures/slide_lesson.webp';
import ranking from '@/assets/pictures/slide_ranking.webp';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { StepDot } from './StepDot';

const pictures = { 1: lesson, 2: battle, 3: ranking };

export const SLIDES = [1, 2, 3] as const;
export type Slide = (typeof SLIDES)[number];

interface OnboardingSlidesProps {
  current: Slide;
  onChange: (slide: Slide) => void;
}

/** Three slides to swipe through. Returning to the page shows the first one again. */
export function OnboardingSlides({ current, onChange }: OnboardingSlidesProps) {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(useWindowDimensions().width);

  const isLast = current === SLIDES.length;

  useLayoutEffect(() => {
    if (isFocused) pager.current?.scrollTo({ x: 0, animated: false });
  }, [isFocused]);

  const show = (slide: number) => pager.current?.scrollTo({ x: (slide - 1) * width });

  return (
    <>
      <ScrollView
        ref={pager}
        // Focusable, so that the arrow keys scroll too.
        tabIndex={0}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={20}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => {
          const slide = SLIDES[Math.round(nativeEvent.contentOffset.x / width)];
          if (slide && slide !== current) onChange(slide);
        }}
        style={styles.pager}
      >
        {SLIDES.map((slide) => (
          <View
            key={slide}
            aria-hidden={slide !== current}
            // A tap anywhere also shows the next slide.
            onStartShouldSetResponder={() => !isLast}
            onResponderRelease={() => show(current + 1)}
            style={[styles.slide, { width }]}
          >
            <Title label={t(`onboarding_step_${slide}_title`)} color={colors.white} level={1} />
            <Text style={styles.description}>{t(`onboarding_step_${slide}_description`)}</Text>
            <Image source={pictures[slide]} contentFit="contain" style={styles.picture} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <View role="tablist" style={styles.dots}>
          {SLIDES.map((slide) => (
            <StepDot
              key={slide}
              label={t(`onboarding_step_${slide}_title`)}
              isCurrent={slide === current}
              onPress={() => show(slide)}
            />
          ))}
        </View>
        {!isLast && (
          <Pressable label={t('common_next')} onPress={() => show(current + 1)} style={styles.next}>
            <Icon name="chevron-right" size={32} color={colors.white} />
          </Pressable>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // All of the page under the logo can be swiped.
  pager: { flexGrow: 1 },
  slide: { flexGrow: 1, gap: 12, paddingHorizontal: 20 },
  description: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    textAlign: 'center',
  },
  picture: { flex: 1, marginTop: 8, maxHeight: 280, minHeight: 100 },
  foot: { alignItems: 'center' },
  dots: { flexDirection: 'row' },
  // The Next button is beside the dots, which stay in the middle.
  next: {
    alignItems: 'center',
    height: TOUCH_TARGET,
    justifyContent: 'center',
    left: '50%',
    marginLeft: 50,
    position: 'absolute',
    width: TOUCH_TARGET,
  },
});
