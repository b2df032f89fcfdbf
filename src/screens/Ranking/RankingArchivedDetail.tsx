import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { useBackOnline } from '@/components/common/useBackOnline';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { column, GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { OwnRankingRow } from '@/components/Members/OwnRankingRow';
import { RankingRow } from '@/components/Members/RankingRow';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { rankingBoard } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { pictures } from '@/theme/pictures';
import { useMount } from '@/utils/useMount';

import { reportOpened } from './reportOpened';

const screen = 'rank_achievement_view';

/** One ranking with a start and an end. */
export default function RankingArchivedDetail() {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const { detailItem: item, type } = useParams(ROUTES.APP.RANKING.ARCHIVED_DETAIL);
  const found = usePages(actions.ranking.getRankingDetail, (answer) => rankingBoard(answer).items);
  const current = found.answer && rankingBoard(found.answer).current;
  const load = () => found.refresh({ type, item });
  useBackOnline(load);
  useMount(() => {
    fanalytics.logScreenView(screen);
    fanalytics.logEvent('rank_achievement_event', {
      screen,
      type: item.type,
      id_achievement: String(item.idachievement),
    });
    void load();
  });

  return (
    <AppLayout
      onBack={() => back()}
      paginate={found.more}
      list={{
        data: found.items,
        keyExtractor: ({ id }) => String(id),
        renderItem: ({ item: entry }) => (
          <RankingRow entry={entry} isOwn={entry.id === current?.id} onOpen={reportOpened} />
        ),
        ListFooterComponent: (
          <ListFooter
            pages={found}
            refusal="common_gone"
            empty={{
              picture: pictures.wheel_ranking,
              text: t(type === 'member' ? 'ranking_list_void' : 'ranking_empty'),
            }}
          />
        ),
      }}
      fixedFooter={current && <OwnRankingRow entry={current} />}
    >
      <View style={styles.top}>
        <Image
          source={item.picture_banner}
          label={item.title}
          contentFit="cover"
          fallback={<Title label={item.title} />}
          style={[styles.banner, { height: (Math.min(width, MAX_WIDTH) * 600) / 804 }]}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  // The poster begins below the back button, which would cover its text.
  top: {
    ...column,
    padding: GUTTER / 2,
    paddingTop: 64,
  },
  banner: { borderRadius: 15, overflow: 'hidden', width: '100%' },
});
