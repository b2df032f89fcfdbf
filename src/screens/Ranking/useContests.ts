import { useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import type { ContestKind, ContestStatus } from '@/state/ranking/ranking';
import { useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';

/** Enough to load all of them at once. */
const LIMIT = 100;

/** The running rankings (the saved ones until the server has answered), or the archived ones. */
export function useContests(type: ContestKind) {
  const pages = usePages(actions.ranking.getRankingList, ({ response }) => list(response?.list), {
    keyOf: ({ idachievement }) => idachievement,
  });
  const [status, setStatus] = useState<ContestStatus>('in_progress');
  const seen = useAppSelector((state) => state.ranking.data.running[type]);
  const load = () => pages.load({ type, status, limit: LIMIT });
  useLoadOnVisit(load, status);

  return {
    status,
    contests: status === 'archived' ? pages : orCached(pages, seen),
    change(next: ContestStatus) {
      pages.clear();
      setStatus(next);
    },
  };
}
