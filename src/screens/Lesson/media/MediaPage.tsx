import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { prepareHtml } from '@/components/common/HtmlText';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useNextScreens } from '@/navigation/useNextScreens';
import { colors } from '@/theme/theme';
import { following } from './following';
import { LearningDetailsSlider, type LearningDetailsSliderProps } from './LearningDetailsSlider';

type MediaPageProps = Omit<LearningDetailsSliderProps, 'offset'> & {
  /** Under video and pictures. */
  children: ReactNode;
  /** Floats over the foot of the page. */
  footer: ReactNode;
  /** Offers to search in what the page tells. */
  onSearch?: (() => void) | undefined;
};

/** The page of something to watch and to read: a lesson, or a collection of them. */
export function MediaPage({ children, footer, onSearch, ...slider }: MediaPageProps) {
  const { t } = useTexts();
  useNextScreens(
    () => import('@/screens/Quiz/LearningQuizRules'),
    () => import('../reviews/LearningComments'),
    prepareHtml,
  );
  const [offset] = useState(() => new Animated.Value(0));
  return (
    <AppLayout
      isBare
      backgroundColor={colors.black}
      onBack={() => back()}
      tool={onSearch && { label: t('common_search'), iconName: 'search', onPress: onSearch }}
      fixedFooter={footer}
    >
      <Animated.ScrollView
        onScroll={following(offset)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <LearningDetailsSlider {...slider} offset={offset} />
        <View style={styles.sheet}>{children}</View>
      </Animated.ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flexGrow: 1 },
  sheet: {
    ...column,
    gap: 18,
    paddingBottom: 110,
    paddingHorizontal: GUTTER,
  },
});
