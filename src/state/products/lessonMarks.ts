import { createSelector } from 'reselect';
import type { MedalCode } from '@/records/medal';
import { offersToday } from '@/records/promo';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

type State = Parameters<typeof selectLaunch>[0];

/** The member's medals, and the lessons on their to-do list. */
export const lessonMarksSelector = createSelector(
  [(state: State) => selectLaunch(state).medals, (state: State) => selectLaunch(state).member.todo],
  (medals, todo) => {
    const won = new Map<number | undefined, MedalCode>(
      // A lesson in this list is done, even without a medal.
      medals.map(({ idlesson, medal }) => [idlesson, medal ?? 'NONE']),
    );
    const pinned = new Set(list(todo?.lessons).map(({ idlesson }) => idlesson));
    return {
      medalOf: (idlesson: number | undefined) => won.get(idlesson),
      isPinned: (idlesson: number) => pinned.has(idlesson),
    };
  },
);

export const useLessonMarks = () => useAppSelector(lessonMarksSelector);

/** The offers that hold today, by product. */
export const offersSelector = createSelector(
  // Calculate this again each day: the app may stay open overnight.
  [(state: State) => selectLaunch(state).promotions, () => new Date().toDateString()],
  (promotions) => offersToday(promotions),
);
