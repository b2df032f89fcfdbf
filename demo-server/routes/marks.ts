/*
 * Builds the routes that set and remove marks from one table. Each mark name is tied to an id
 * field and a way to find the marked thing, so likes and to-dos on lessons share one entry. The
 * handler finds the thing, refuses if there is none, and leaves the change to setMark.
 */
import { integer } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { videoOf } from '../world/lessonParts.ts';
import { type Mark, type Marked, setMark } from '../world/marks.ts';
import type { Company } from '../world/types.ts';

type Kind = { field: string; find: (company: Company, id: number) => Marked | undefined };

const lesson: Kind = {
  field: 'idlesson',
  find: ({ lessons }, id) => lessons.find(({ idlesson }) => idlesson === id),
};
const collection: Kind = {
  field: 'idcollection',
  find: ({ collections }, id) => collections.find(({ idcollection }) => idcollection === id),
};
const video: Kind = {
  field: 'idvideo',
  // The id is derived from the lesson's id through videoOf. A lesson without a video gives
  // undefined, which is refused as unknown.
  find: ({ lessons }, id) => lessons.find(({ idlesson }) => videoOf(idlesson) === id)?.video,
};
const comment: Kind = {
  field: 'idcomment',
  find: ({ reviews }, id) => reviews.find(({ idcomment }) => idcomment === id),
};

/**
 * The keys become the route paths, such as /LessonsLikes/create, and the Record type demands an
 * entry for every Mark.
 */
const KINDS: Record<Mark, Kind> = {
  LessonsLikes: lesson,
  LessonsTodos: lesson,
  CollectionsLikes: collection,
  CollectionsTodos: collection,
  CommentsLikes: comment,
  VideosLikes: video,
};

/** Each mark has one route that sets it and one that removes it. */
export const markRoutes: Route[] = Object.entries(KINDS).flatMap(([name, { field, find }]) =>
  [true, false].map((isOn) =>
    memberRoute(
      `/${name}/${isOn ? 'create' : 'delete'}`,
      { [field]: integer },
      (body, { company, member }) => {
        const id = body[field] ?? 0;
        const marked = find(company, id);
        // Cuts off "id", so 'idlesson' gives KO-LESSON-UNKNOWN.
        if (!marked) throw new Refusal(`KO-${field.slice(2).toUpperCase()}-UNKNOWN`);
        setMark(member, name as Mark, id, isOn, marked);
        return { response: { marked: isOn } };
      },
    ),
  ),
);
