import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { RANKING_CATEGORIES, type RankingCategory } from '@/constants/enums';
import type { ParamsOf } from '@/navigation/params';
import type { RankingFilterChoice } from '@/state/ranking/ranking';
import { TABS } from './tabs';

type Filters = Partial<Record<RankingCategory, RankingFilterChoice>>;

/** The open tab and the filters of each tab, chosen by the member or a link. */
export function useOpenTab() {
  const params = useRoute().params as ParamsOf<'ranking_view_globale'>;
  const [opening, setOpening] = useState<object | undefined>();
  const [tab, setTab] = useState<RankingCategory>(RANKING_CATEGORIES.INDIVIDUAL);
  const [filters, setFilters] = useState<Filters>({});
  // Apply the params only once, when the screen is opened with them.
  if (params !== opening) {
    setOpening(params);
    const { cat, fromFilters } = params ?? {};
    if (cat && cat in TABS) setTab(cat);
    if (fromFilters) setFilters({ ...filters, [tab]: fromFilters });
  }
  return { tab, setTab, filters };
}
