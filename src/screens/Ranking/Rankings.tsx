import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { GUTTER } from '@/components/layout/measures';
import { OwnRankingRow } from '@/components/Members/OwnRankingRow';
import { RankingRow } from '@/components/Members/RankingRow';
import { RANKING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { isShop } from '@/records/pos';
import { pictures } from '@/theme/pictures';

import { RankingFilterButton } from './RankingFilterButton';
import { RankingHeader } from './RankingHeader';
import { RunningRankings } from './RunningRankings';
import { reportOpened } from './reportOpened';
import { ShopStage } from './ShopStage';
import { useBoards } from './useBoards';

/** Rows per request while scrolling. Each new page costs a frame, so load many at once. */
const PAGE = 40;

/** Ranking of members or shops, with the member's own row. */
export function Rankings() {
  const { t } = useTexts();
  const { tab, setTab, filters, pages, board, contest, running, areContestsPending, ...rest } =
    useBoards();
  const { items } = pages;
  const current = board?.current;
  // Without rows, an error message needs the podium's room.
  const hasPodium = tab === RANKING_CATEGORIES.CURRENT_SHOP && (items.length > 0 || !pages.fault);
  const filterButton = <RankingFilterButton board={board} chosen={filters} />;
  return (
    <AppLayout
      name="onboarding_bubbles_ranking_title"
      header={<RankingHeader tab={tab} setTab={setTab} />}
      listKey={tab}
      paginate={() => pages.more(PAGE)}
      refreshingState={rest.isRefreshing}
      onRefreshMethod={rest.refresh}
      list={{
        data: hasPodium ? items.slice(3) : items,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item }) => (
          <RankingRow entry={item} isOwn={item.id === current?.id} onOpen={reportOpened} />
        ),
        ListFooterComponent: (
          <ListFooter
            pages={pages}
            // An empty podium leaves no room for another picture on a small phone.
            empty={{
              picture: hasPodium ? undefined : pictures.wheel_ranking,
              text: t('ranking_empty'),
            }}
          />
        ),
      }}
      fixedFooter={
        current && (
          <OwnRankingRow
            key={tab}
            entry={current}
            onPress={isShop(current) ? undefined : () => go(ROUTES.APP.PROFILE.HOME)}
          />
        )
      }
    >
      {hasPodium ? (
        <ShopStage best={items}>{filterButton}</ShopStage>
      ) : (
        <View style={styles.top}>
          {contest && (areContestsPending || running.length > 0) && (
            <RunningRankings type={contest} rankings={running} />
          )}
          <View style={styles.filters}>{filterButton}</View>
        </View>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  top: { gap: 12, paddingBottom: 6, paddingTop: 4 },
  filters: { paddingHorizontal: GUTTER },
});
