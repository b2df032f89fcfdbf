import { createSelector } from 'reselect';
import { type RankingKind, rankingBoard } from '@/records/ranking';
import type { RootState } from '@/state/rootReducer';

/** A ranking as last seen; null until the server has sent it once. */
export const boardSelector = createSelector(
  [(state: RootState, kind: RankingKind) => state.ranking.data.boards[kind]],
  (response) => response && rankingBoard({ response }),
);
