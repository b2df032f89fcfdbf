import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/** What the member has made of the lessons: the medals won, and those put on the own list. */
export function useLessonMarks() {
  const medals = useAppSelector((state) => selectLaunch(state).medals);
  const todo = useAppSelector((state) => selectLaunch(state).member.todo);
  // Ids come as numbers and as texts.
  const won = new Map(list(medals).map(({ idlesson, medal }) => [String(idlesson), medal]));
  const pinned = new Set(list(todo?.lessons).map(({ idlesson }) => String(idlesson)));
  return {
    medalOf: (idlesson: number) => won.get(String(idlesson)),
    isPinned: (idlesson: number) => pinned.has(String(idlesson)),
  };
}
