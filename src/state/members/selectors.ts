import { createSelector } from 'reselect';
import { managerStats } from '@/records/managerStats';
import { profileGenerator } from '@/records/profile';
import type { RootState } from '@/state/rootReducer';

/** The colleague last loaded; null before. */
export const memberSelector = createSelector(
  [(state: RootState) => state.members.data.member],
  (member) => member && profileGenerator(member),
);

/** The manager's shop and team as last seen; null before. */
export const managerStatSelector = createSelector(
  [(state: RootState) => state.members.data.managerStat],
  (held) => held && managerStats(held),
);
