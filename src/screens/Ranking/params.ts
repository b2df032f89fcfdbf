import type { RankingCategory } from '@/constants/enums';
import type { RawRankingItem } from '@/records/ranking';
import type { ContestKind, RankingFilterChoice } from '@/state/ranking/ranking';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `cat`: the tab to open. `fromFilters`: the filters for the open tab. */
    ranking_view_globale: { cat?: RankingCategory; fromFilters?: RankingFilterChoice } | undefined;
    ranking_archived: { type: ContestKind };
    ranking_archived_detail: { detailItem: RawRankingItem; type: ContestKind };
  }
}
