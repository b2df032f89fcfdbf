import { useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { BATTLE_STATUS } from '@/constants/enums';
import { type Battle, battlesOf } from '@/records/battle';
import type { BattleListKind } from '@/state/battle/battle';
import { battlesSelector } from '@/state/battle/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';

export type BattleFilter = Exclude<BattleListKind, 'waiting'>;

/** Unplayed battles have a list of their own. */
const isPlayed = ({ status }: Battle) => status !== BATTLE_STATUS.TODO;

/** The battles with one result. The saved list is shown until the server has answered. */
function useBattles(type: BattleFilter) {
  const seen = useAppSelector((state) => battlesSelector(state, type));
  const pages = usePages(actions.battle.getBattles, ({ response }) => battlesOf(response), {
    isShown: isPlayed,
  });
  const found = orCached(pages, seen.filter(isPlayed));
  return { ...found, refresh: () => found.refresh({ type }) };
}

/** The unplayed battles, and the others by filter. Both refresh at each visit. */
export function useBattleLists() {
  const dispatch = useAppDispatch();
  const [filter, setFilter] = useState<BattleFilter>('all');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const waiting = useAppSelector((state) => battlesSelector(state, 'waiting'));
  const lists = {
    all: useBattles('all'),
    won: useBattles('won'),
    lost: useBattles('lost'),
    finish: useBattles('finish'),
  };
  const found = lists[filter];

  const askForWaiting = () => dispatch(actions.battle.getBattles({ type: 'waiting' }));
  useLoadOnVisit(askForWaiting);
  useLoadOnVisit(found.refresh, filter);

  async function refresh() {
    setIsRefreshing(true);
    await Promise.all([askForWaiting(), found.refresh()]);
    setIsRefreshing(false);
  }

  return { waiting, found, filter, setFilter, isRefreshing, refresh };
}
