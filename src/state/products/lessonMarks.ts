import { createSelector } from 'reselect';
import type { MedalCode } from '@/records/medal';
import { offersToday } from '@/records/promo';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

type State = Parameters<typeof selectLaunch>[0];

/** What the member has made of the lessons: the medals won, and those put on the own list. */
export const lessonMarksSelector = createSelector(
  [(state: State) => selectLaunch(state).medals, (state: State) => selectLaunch(state).member.todo],
  (medals, todo) => {
    const won = new Map<number | undefined, MedalCode>(
      // Whatever the record says of a medal, the lesson is done.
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
  // The app may lie open overnight.
  [(state: State) => selectLaunch(state).promotions, () => new Date().toDateString()],
  (promotions) => offersToday(promotions),
);
