import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/** What the member has made of the lessons: the medals won, and those put on the own list. */
export function useLessonMarks() {
  const medals = useAppSelector((state) => selectLaunch(state).medals);
  const todo = useAppSelector((state) => selectLaunch(state).member.todo);
  const won = new Map(list(medals).map(({ idlesson, medal }) => [idlesson, medal]));
  const pinned = new Set(list(todo?.lessons).map(({ idlesson }) => idlesson));
  return {
    medalOf: (idlesson: number) => won.get(idlesson),
    isPinned: (idlesson: number) => pinned.has(idlesson),
  };
}
