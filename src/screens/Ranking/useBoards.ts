import { useRef, useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { RANKING_CATEGORIES } from '@/constants/enums';
import { type RankingKind, rankingBoard } from '@/records/ranking';
import { actions } from '@/state/domains';
import type { RankingFilterChoice } from '@/state/ranking/ranking';
import { boardSelector } from '@/state/ranking/selectors';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';
import { TABS } from './tabs';
import { useOpenTab } from './useOpenTab';

/** A ranking: the saved one until the server has answered. */
function useBoard(type: RankingKind, filters: RankingFilterChoice | undefined) {
  const pages = usePages(actions.ranking.getRanking, (answer) => rankingBoard(answer).items);
  const seen = useAppSelector((state) => boardSelector(state, type));
  const asked = useRef(filters);
  const isNarrow = filters && Object.values(filters).some((value) => value !== null);
  const board = pages.answer ? rankingBoard(pages.answer) : isNarrow ? null : seen;

  function load() {
    if (asked.current !== filters) pages.clear();
    asked.current = filters;
    return pages.refresh({ type, ...filters });
  }

  return { board, pages: orCached(pages, board?.items), load };
}

/** The ranking of the open tab and the running contests, updated on each visit. */
export function useBoards() {
  const dispatch = useAppDispatch();
  const { tab, setTab, filters } = useOpenTab();
  const boards = {
    member: useBoard('member', filters.member),
    pos: useBoard('pos', filters.poss),
    store_pos: useBoard('store_pos', filters.current),
  };
  const { board, pages, load } = boards[TABS[tab].kind];
  const contest = tab === RANKING_CATEGORIES.CURRENT_SHOP ? null : TABS[tab].kind;
  const running = useAppSelector((state) => contest && state.ranking.data.running[contest]);
  /** The kind whose running contests were requested, successfully or not. */
  const [requested, setRequested] = useState<typeof contest>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function loadRunning() {
    if (contest) await dispatch(actions.ranking.getRankingList({ type: contest }));
    setRequested(contest);
  }

  const loadAll = () => Promise.all([loadRunning(), load()]);

  async function refresh() {
    setIsRefreshing(true);
    await loadAll();
    setIsRefreshing(false);
  }

  useLoadOnVisit(loadAll, filters[tab] ?? tab);

  const areContestsPending = contest !== null && !running && requested !== contest;
  return {
    tab,
    setTab,
    filters: filters[tab],
    board,
    /** Posters of running contests may still arrive: reserve their room. */
    areContestsPending,
    pages,
    contest,
    running: running ?? [],
    refresh,
    isRefreshing,
  };
}
