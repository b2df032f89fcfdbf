import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Shrink } from '@/components/common/Shrink';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { AppLayout } from '@/components/layout/AppLayout';
import { column } from '@/components/layout/measures';
import { PROFILE_MODE } from '@/constants/enums';
import { useOpen } from '@/navigation/open/useOpen';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import type { FeedBlock } from '@/records/feed';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { HomeBlock } from './HomeBlock';
import { HomeEmpty } from './HomeEmpty';
import { HomeHeader } from './HomeHeader';
import { HomeSkeletons } from './HomeSkeletons';
import { OverHome } from './OverHome';
import { shownBlocks } from './shownBlocks';
import { useFeedRequest } from './useFeedRequest';
import { useHomeFeed } from './useHomeFeed';
import { useHomeVisit } from './useHomeVisit';
import { useLessonHistory } from './useLessonHistory';
import { useUnpin } from './useUnpin';

// For `firstFiles`, which loads this file.
export { lessonHistoryRead } from './useLessonHistory';

const isCarousel = (block: FeedBlock | undefined) =>
  block?.code === 'banners' && block.banner.type === 'top';

/** The first tab: the company's feed, from the device at once and then from the server. */
export default function HomeNewDashboard() {
  const brand = useBrand();
  const lessonHistory = useLessonHistory();
  const unpin = useUnpin();
  const open = useOpen('home_view');
  const { blocks, touches } = useHomeFeed();
  const { refresh, isRefreshing, isLoading, fault } = useFeedRequest();
  const [closed, setClosed] = useState<readonly string[]>([]);
  const isAnonymous = useAppSelector(
    (state) => profileSelector(state)?.type === PROFILE_MODE.ANONYMOUS,
  );
  useHomeVisit();
  usePreloadScreens(
    () => import('@/screens/Lesson/LearningDetails'),
    () => import('@/screens/Lesson/collection/LearningDetailsCollection'),
    () => import('@/screens/Quiz/LearningQuizRules'),
    () => import('./HomeWheel'),
  );

  const shown = shownBlocks(blocks ?? [], {
    isAnonymous,
    isHidden: lessonHistory.isHidden,
    closed,
  });
  const rows = useRowsWithExit(shown, ({ id }) => id);
  const isComing = shown.length === 0 && isLoading;

  return (
    <AppLayout
      name="onboarding_bubbles_home_title"
      backgroundColor={brand((s) => s.home.backgroundColor.general, colors.white)}
      refreshingState={isRefreshing}
      onRefreshMethod={refresh}
      fixedFooter={<OverHome open={open} />}
      list={{
        ...touches,
        data: rows,
        keyExtractor: ({ key }) => key,
        renderItem: ({ item: { item, isLeaving }, index }) => (
          <Shrink isLeaving={isLeaving}>
            <HomeBlock
              block={item}
              isFirst={index === 0}
              lessonHistory={lessonHistory}
              closed={closed}
              onClose={(card) => setClosed([...closed, card])}
              onUnpin={unpin}
              open={open}
            />
          </Shrink>
        ),
        ListEmptyComponent: isComing ? (
          <HomeSkeletons />
        ) : (
          <HomeEmpty isKnown={blocks !== null} fault={fault} onRetry={refresh} />
        ),
        contentContainerStyle: styles.feed,
        initialNumToRender: 3,
        // Draw the whole feed while the member looks at its top: it is costly during a scroll. But a
        // carousel far down would play its videos unseen.
        windowSize: shown.slice(1).some(isCarousel) ? 7 : 21,
        maintainVisibleContentPosition: { minIndexForVisible: 0 },
      }}
    >
      {!isComing && !isCarousel(shown[0]) && <HomeHeader />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  feed: column,
});
