import { StyleSheet, View } from 'react-native';
import { BattleCard } from '@/components/Battles/BattleCard';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFoot } from '@/components/layout/ListFoot';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBattleLook } from '../useBattleLook';
import { BattleFilters } from './BattleFilters';
import { BattleHead } from './BattleHead';
import { BattleModes } from './BattleModes';
import { useBattleLists } from './useBattleLists';
import { WaitingBattles } from './WaitingBattles';

/** The ways to battle, the battles that wait for the member, and how the others ended. */
export function Battles() {
  const { t } = useTexts();
  const { page, text } = useBattleLook();
  const { waiting, found, filter, setFilter, isRefreshing, refresh } = useBattleLists();
  const count = waiting.length;
  return (
    <AppLayout
      backgroundColor={page.backgroundColor}
      refreshingState={isRefreshing}
      onRefreshMethod={refresh}
      paginate={found.more}
      list={{
        data: found.items,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item: battle }) => (
          <BattleCard battle={battle} onPress={() => go(ROUTES.APP.BATTLES.SELECTED, { battle })} />
        ),
        ListFooterComponent: (
          <ListFoot
            pages={found}
            empty={{ picture: pictures.battle, text: t(`battle_home_empty_category_${filter}`) }}
          />
        ),
        contentContainerStyle: styles.page,
      }}
    >
      <View style={[styles.top, { backgroundColor: page.backgroundColor }]}>
        <Image source={page.backgroundImage} contentFit="cover" style={StyleSheet.absoluteFill} />
        <BattleHead />
        <BattleModes />
        {count > 0 && (
          <Title
            adjustsFontSizeToFit
            fontSize={20}
            color={text}
            label={t(count === 1 ? 'battle_home_subtitle_sng' : 'battle_home_subtitle_plr', {
              count,
            })}
            style={styles.count}
          />
        )}
      </View>
      <View style={styles.panel}>
        <WaitingBattles battles={waiting} />
        <BattleFilters filter={filter} setFilter={setFilter} />
      </View>
    </AppLayout>
  );
}

/** Of the white panel's corners. */
const RADIUS = 25;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  top: { gap: 16, overflow: 'hidden', paddingBottom: RADIUS + 18 },
  count: { paddingHorizontal: 20 },
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    marginTop: -RADIUS,
    paddingTop: 12,
  },
});
