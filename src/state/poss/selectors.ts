import { createSelector } from 'reselect';
import { posDetailGenerator } from '@/records/pos';
import type { RootState } from '@/state/rootReducer';

/** The shop last loaded; null before, and where the server told too little of it. */
export const posSelector = createSelector([(state: RootState) => state.poss.data.pos], (pos) =>
  posDetailGenerator(pos),
);
