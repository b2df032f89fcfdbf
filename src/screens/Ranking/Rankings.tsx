import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFoot } from '@/components/layout/ListFoot';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { RankingCard } from '@/components/Members/RankingCard';
import { useOpenMember } from '@/components/Members/useOpenMember';
import { PROFILE_MODE, RANKING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { isShop, type RankingEntry } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';
import { pictures } from '@/theme/pictures';
import { OwnPlace } from './OwnPlace';
import { RankingFilterButton } from './RankingFilterButton';
import { RankingHeader } from './RankingHeader';
import { RunningRankings } from './RunningRankings';
import { ShopStage } from './ShopStage';
import { useBoards } from './useBoards';

const screen = 'ranking_view_globale';

/** Where members and shops stand, and among them who looks. */
export function Rankings() {
  const { t } = useTexts();
  const openMember = useOpenMember();
  const { tab, setTab, filters, board, contest, running, ...rest } = useBoards();
  const { items } = board;
  const current = board.board?.current;
  const hasPodium = tab === RANKING_CATEGORIES.CURRENT_SHOP;
  const rows = hasPodium ? items.slice(3) : items;

  function open(entry: RankingEntry) {
    if (isShop(entry) || entry.type !== PROFILE_MODE.PUBLIC) return undefined;
    return () => {
      void openMember(entry);
      fanalytics.logEvent('ranking_user_event', { screen, id_user: String(entry.id) });
    };
  }

  const filterButton = <RankingFilterButton board={board.board} chosen={filters} />;
  return (
    <AppLayout
      header={<RankingHeader tab={tab} setTab={setTab} />}
      listKey={tab}
      paginate={board.more}
      refreshingState={rest.isRefreshing}
      onRefreshMethod={rest.refresh}
      list={{
        data: rows,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item }) => (
          <View style={styles.row}>
            <RankingCard entry={item} isOwn={item.id === current?.id} onPress={open(item)} />
          </View>
        ),
        ListFooterComponent: (
          <ListFoot
            pages={board}
            empty={{ picture: pictures.wheel_ranking, text: t('ranking_empty') }}
          />
        ),
      }}
      fixedFooter={
        current && (
          <OwnPlace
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
          {contest && running.length > 0 && <RunningRankings type={contest} rankings={running} />}
          <View style={styles.filters}>{filterButton}</View>
        </View>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  top: { gap: 12, paddingBottom: 6, paddingTop: 4 },
  filters: { paddingHorizontal: GUTTER },
  row: { alignSelf: 'center', maxWidth: WIDEST, paddingHorizontal: GUTTER, width: '100%' },
});
