import { createSelector } from 'reselect';
import { battleGenerator } from '@/records/battle';
import type { RootState } from '@/state/rootReducer';
import type { BattleListKind } from './battle';

/** The battles of one list as last seen. */
export const battlesSelector = createSelector(
  [(state: RootState, kind: BattleListKind) => state.battle.data.battles[kind]],
  ({ battles, member }) => battles.map((raw) => battleGenerator(raw, member)),
);
