import { StyleSheet, useWindowDimensions } from 'react-native';
import { BattleCard } from '@/components/Battles/BattleCard';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Title } from '@/components/common/Title';
import { ListFooter } from '@/components/layout/ListFooter';
import { GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { ListPage } from '../ListPage';
import { BattleFilters } from './BattleFilters';
import { BattleHeader } from './BattleHeader';
import { BattleModes } from './BattleModes';
import { useBattleLists } from './useBattleLists';
import { WaitingBattles } from './WaitingBattles';

/** The battle modes, the battles still to play, and the results of the others. */
export function Battles() {
  const { t } = useTexts();
  const { text } = useBattleLook();
  const { height } = useWindowDimensions();
  const { waiting, found, filter, setFilter, isRefreshing, refresh } = useBattleLists();
  usePreloadScreens(
    () => import('../BattleOpponentsSearch'),
    () => import('../BattleRequest'),
    () => import('../BattleSelected'),
  );
  const count = waiting.length;
  const many = count === 1 ? 'battle_home_subtitle_sng' : 'battle_home_subtitle_plr';
  return (
    <ListPage
      refreshingState={isRefreshing}
      onRefreshMethod={refresh}
      paginate={found.more}
      top={
        <>
          <BattleHeader />
          <BattleModes />
          {count > 0 && (
            <Title
              adjustsFontSizeToFit
              fontSize={20}
              color={text}
              label={t(many, { count })}
              style={styles.count}
            />
          )}
        </>
      }
      list={{
        data: found.items,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item: battle }) => (
          <BattleCard battle={battle} onPress={() => go(ROUTES.APP.BATTLES.SELECTED, { battle })} />
        ),
        // Keep the page's height, so that the filter doesn't move.
        ListFooterComponentStyle: filter !== 'all' && {
          minHeight: Math.max(0, height - ROW * found.items.length),
        },
        ListFooterComponent: (
          <ListFooter
            pages={found}
            on={colors.white}
            empty={{ picture: pictures.battle, text: t(`battle_home_empty_category_${filter}`) }}
          />
        ),
      }}
    >
      <WaitingBattles battles={waiting} />
      <BattleFilters filter={filter} setFilter={setFilter} />
    </ListPage>
  );
}

/** Approximate height of a row. */
const ROW = 90;

const styles = StyleSheet.create({ count: { paddingHorizontal: GUTTER } });
