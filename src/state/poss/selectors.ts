import { createSelector } from 'reselect';
import { posDetailGenerator } from '@/records/pos';
import type { RootState } from '@/state/rootReducer';

/** The shop last loaded; null before, or if its record is incomplete. */
export const posSelector = createSelector([(state: RootState) => state.poss.data.pos], (pos) =>
  posDetailGenerator(pos),
);
