import { seconds } from './dates.ts';
import type { Member } from './types.ts';

/** What a member can mark, with the names that the routes use. */
const MARKS = [
  'LessonsLikes',
  'LessonsTodos',
  'CollectionsLikes',
  'CollectionsTodos',
  'CommentsLikes',
  'VideosLikes',
] as const;
export type Mark = (typeof MARKS)[number];

/** Ids of what a member has marked, the latest last. */
export type Marks = Record<Mark, Set<number>>;

export const noMarks = () =>
  Object.fromEntries(MARKS.map((mark) => [mark, new Set<number>()])) as Marks;

/** `changed`: only for records that a later launch leaves out unless they have changed. */
export type Marked = { likes: number; changed?: number };

/** Sets or removes a mark. Repeating it changes nothing. */
export function setMark(member: Member, mark: Mark, id: number, isOn: boolean, marked: Marked) {
  const ids = member.marks[mark];
  if (ids.has(id) === isOn) return;
  if (isOn) ids.add(id);
  else ids.delete(id);
  if (!mark.endsWith('Likes')) return;
  marked.likes += isOn ? 1 : -1;
  if (marked.changed !== undefined) marked.changed = seconds(Date.now());
}
