import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { SegmentedTabs } from '@/components/common/SegmentedTabs';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getLastWord } from '@/utils/text';
import { ContestCard } from './ContestCard';
import { useContests } from './useContests';

const { ARCHIVED, ARCHIVED_DETAIL } = ROUTES.APP.RANKING;

/** Rankings with a start and an end, either running or archived. */
export default function RankingArchived() {
  const { t } = useTexts();
  const brand = useBrand();
  const { type } = useParams(ARCHIVED);
  const { status, change, contests } = useContests(type);
  const { title, lastWord } = getLastWord(t('ranking_archive_title'));
  const first = brand((s) => s.ranking.classement_archive_title_part1, colors.black);
  const second = brand((s) => s.ranking.classement_archive_title_part2, colors.challenge);
  return (
    <AppLayout
      onBack={() => back()}
      list={{
        data: contests.items,
        // A ranking that comes back every month is in the archives more than once.
        keyExtractor: ({ idranking_archive, idachievement }) =>
          String(idranking_archive ?? idachievement),
        renderItem: ({ item }) => (
          <ContestCard
            contest={item}
            isArchived={status === 'archived'}
            onPress={() => go(ARCHIVED_DETAIL, { detailItem: item, type })}
          />
        ),
        ListFooterComponent: (
          <ListFooter
            pages={contests}
            empty={{ picture: pictures.wheel_ranking, text: t('ranking_empty') }}
          />
        ),
      }}
    >
      <View style={styles.top}>
        <TwoColorsTitle
          firstConfig={{ text: title, style: { color: legible(first, colors.white) } }}
          secondConfig={{
            text: `${title && ' '}${lastWord}`,
            style: { color: legible(second, colors.white) },
          }}
          style={styles.title}
        />
        <SegmentedTabs
          tabs={[
            { key: 'in_progress', label: t('ranking_archive_current') },
            { key: 'archived', label: t('ranking_archive_archived') },
          ]}
          active={status}
          onChange={change}
          color={brand((s) => s.ranking.classement_archive_current_bg_color, colors.challenge)}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  top: { gap: 20, paddingBottom: 20, paddingHorizontal: GUTTER, paddingTop: 18 },
  // Leaves room for the back button.
  title: { alignSelf: 'center', maxWidth: '70%', minHeight: 40, textAlign: 'center' },
});
