import { createSelector } from 'reselect';
import { battlesOf } from '@/records/battle';
import type { RootState } from '@/state/rootReducer';
import type { BattleListKind } from './battle';

/** The battles of one list as last seen. */
export const battlesSelector = createSelector(
  [(state: RootState, kind: BattleListKind) => state.battle.data.battles[kind]],
  battlesOf,
);
