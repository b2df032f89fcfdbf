import { seconds } from './dates.ts';
import type { Member } from './types.ts';

/** What a member can mark, named as the routes that do so. */
const MARKS = [
  'LessonsLikes',
  'LessonsTodos',
  'CollectionsLikes',
  'CollectionsTodos',
  'CommentsLikes',
  'VideosLikes',
] as const;
export type Mark = (typeof MARKS)[number];

/** The ids of what is marked, the latest last. */
export type Marks = Record<Mark, Set<number>>;

export const noMarks = () =>
  Object.fromEntries(MARKS.map((mark) => [mark, new Set<number>()])) as Marks;

/** `changed` is there if a later launch brings only what has changed. */
export type Marked = { likes: number; changed?: number };

/** Marks something or takes the mark off. Doing so twice counts once. */
export function setMark(member: Member, mark: Mark, id: number, isOn: boolean, marked: Marked) {
  const ids = member.marks[mark];
  if (ids.has(id) === isOn) return;
  if (isOn) ids.add(id);
  else ids.delete(id);
  if (!mark.endsWith('Likes')) return;
  marked.likes += isOn ? 1 : -1;
  if (marked.changed !== undefined) marked.changed = seconds(Date.now());
}
