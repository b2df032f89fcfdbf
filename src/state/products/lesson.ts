import { createLessons } from '@/database/dbOperation';
import type { LessonListAnswer } from '@/records/lessonPage';
import type { VideoAnswer } from '@/records/video';
import { operations } from '@/state/framework/operation';
import type { ProductsData } from './data';

const operation = operations<ProductsData>();

/** A like or a mark, and its taking back: pressed twice, both count. */
function mark<Id extends string>(type: string, route: string) {
  return operation<Record<Id, number>>({
    type: `products/${type}`,
    route,
    changes: true,
    repeats: true,
  });
}

export const lessonOperations = {
  getLesson: operation<
    { idlesson: number | readonly number[]; idnotification?: number },
    LessonListAnswer
  >({
    type: 'products/get_lesson',
    route: '/Lessons/getListV2',
    body: ({ idlesson, idnotification }) => ({ idlesson: [String(idlesson)], idnotification }),
    after: ({ data }) => createLessons(data.response),
  }),

  getVideo: operation<{ idvideo: number; idnotification?: number }, VideoAnswer>({
    type: 'products/get_video',
    route: '/Videos/get',
  }),

  /** Remembers that a lesson's video was watched. */
  seeVideo: operation<{ id: number }>({
    type: 'products/see_video',
    apply: ({ data: { videos } }, { args: { id } }) =>
      videos.includes(id) ? {} : { data: { videos: [...videos, id] } },
  }),

  addLessonsLike: mark<'idlesson'>('add_lessons_like', '/LessonsLikes/create'),
  deleteLessonsLike: mark<'idlesson'>('delete_lessons_like', '/LessonsLikes/delete'),
  addLikeCollection: mark<'idcollection'>('add_like_collection', '/CollectionsLikes/create'),
  deleteLikeCollection: mark<'idcollection'>('delete_like_collection', '/CollectionsLikes/delete'),
  addVideosLike: mark<'idvideo'>('add_videos_like', '/VideosLikes/create'),
  deleteVideosLike: mark<'idvideo'>('delete_videos_like', '/VideosLikes/delete'),

  /** The member's list of what is to be done. */
  addLessonsTodos: mark<'idlesson'>('add_lessons_todos', '/LessonsTodos/create'),
  deleteLessonsTodos: mark<'idlesson'>('delete_lessons_todos', '/LessonsTodos/delete'),
  addCollectionTodos: mark<'idcollection'>('add_collection_todos', '/CollectionsTodos/create'),
  deleteCollectionTodos: mark<'idcollection'>(
    'delete_collection_todos',
    '/CollectionsTodos/delete',
  ),
};
