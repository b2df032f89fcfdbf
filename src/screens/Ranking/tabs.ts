import { RANKING_CATEGORIES, type RankingCategory } from '@/constants/enums';
import type { RankingKind } from '@/records/ranking';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

const { INDIVIDUAL, SHOPS, CURRENT_SHOP } = RANKING_CATEGORIES;

/** What each tab requests, and its name in the analytics. */
export const TABS = {
  [INDIVIDUAL]: { kind: 'member', report: 'ranking_view_global' },
  [SHOPS]: { kind: 'pos', report: 'ranking_view_stores' },
  [CURRENT_SHOP]: { kind: 'store_pos', report: 'ranking_view_myshop' },
} as const satisfies Record<RankingCategory, { kind: RankingKind; report: string }>;

/** The tabs with their labels: a company may have its own word for its shops. */
export function useTabs() {
  const store = useAppSelector((state) => selectLaunch(state).language_settings?.store);
  const { plr: shops, pssf: own } = store ?? {};
  // Two tabs of one name could not be told apart.
  const words = { [INDIVIDUAL]: null, [SHOPS]: shops, [CURRENT_SHOP]: own === shops ? null : own };
  const tabs = [INDIVIDUAL, SHOPS, CURRENT_SHOP].map((tab) => {
    const word = words[tab];
    return { tab, key: word || tab, api: Boolean(word) };
  });
  return {
    tabs,
    keyOf: (wanted: RankingCategory) => tabs.find(({ tab }) => tab === wanted)?.key ?? wanted,
    tabOf: (name: string) => tabs.find(({ key }) => key === name)?.tab ?? INDIVIDUAL,
  };
}
