import { createSelector } from 'reselect';
import { profileGenerator } from '@/records/profile';
import type { RootState } from '@/state/rootReducer';

/** The colleague last loaded; null before. */
export const memberSelector = createSelector(
  [(state: RootState) => state.members.data.member],
  (member) => member && profileGenerator(member),
);
