import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { prepareHtml } from '@/components/common/HtmlText';
import { useKeepFieldVisible } from '@/components/common/keyboard/useKeepFieldVisible';
import { RevealContext } from '@/components/common/reveal';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { colors } from '@/theme/theme';
import { LearningDetailsSlider, type LearningDetailsSliderProps } from './LearningDetailsSlider';
import { trackScroll } from './trackScroll';

type MediaPageProps = Omit<LearningDetailsSliderProps, 'offset'> & {
  /** Content below the video and the pictures. */
  children: ReactNode;
  /** Floats over the bottom of the page. */
  footer: ReactNode;
  /** Opens the search; undefined: no search button. */
  onSearch?: (() => void) | undefined;
};

/** A page with video or pictures above its texts: a lesson or a collection. */
export function MediaPage({ children, footer, onSearch, ...slider }: MediaPageProps) {
  const { t } = useTexts();
  usePreloadScreens(
    () => import('@/screens/Quiz/LearningQuizRules'),
    () => import('../reviews/LearningComments'),
    prepareHtml,
  );
  const [offset] = useState(() => new Animated.Value(0));
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { room, reveal, onScroll } = useKeepFieldVisible(
    (y) => scroll.current?.scrollTo({ y }),
    FOOTER,
  );
  return (
    <AppLayout
      isEdgeToEdge
      backgroundColor={colors.black}
      onBack={() => back()}
      tool={onSearch && { label: t('common_search'), iconName: 'search', onPress: onSearch }}
      fixedFooter={footer}
    >
      <RevealContext value={reveal}>
        <View {...room} style={styles.frame}>
          <Animated.ScrollView
            ref={scroll}
            onScroll={trackScroll(offset, onScroll)}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            style={ABOVE_FOOTER}
            contentContainerStyle={styles.page}
          >
            <LearningDetailsSlider {...slider} offset={offset} />
            <View style={styles.sheet}>{children}</View>
          </Animated.ScrollView>
        </View>
      </RevealContext>
    </AppLayout>
  );
}

/** Height of the page that the footer covers. */
const FOOTER = 50;

/** Makes browsers scroll focused elements above the footer. Phones ignore this style. */
const ABOVE_FOOTER: object = { scrollPaddingBottom: FOOTER + 20 };

const styles = StyleSheet.create({
  frame: { flex: 1 },
  page: { backgroundColor: colors.white, flexGrow: 1 },
  sheet: {
    ...column,
    gap: 18,
    paddingBottom: 110,
    paddingHorizontal: GUTTER,
  },
});
