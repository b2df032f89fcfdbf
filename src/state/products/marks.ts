import type { UnknownAction } from 'redux';
import { askForLaunch } from '@/state/auth/launch';
import { feeds } from '@/state/feeds/feeds';
import { createAction } from '@/state/framework/createAction';
import { operations } from '@/state/framework/operation';
import { askForCatalogue } from './catalogue';
import type { ProductsData } from './data';
import { lessonOperations } from './lesson';

const operation = operations<ProductsData>();

type Lesson = { idlesson: number };
type Collection = { idcollection: number };
type Video = { idvideo: number };

/** Requests that refresh everything that shows a like or pin. */
type Renew<Subject> = (subject: Subject) => UnknownAction[];

/**
 * Adds or removes a like or pin. Every press is sent. Refreshes the data here, because the page may
 * be closed before the answer.
 */
const mark = <Subject>(type: string, route: string, renew?: Renew<Subject>) =>
  operation<Subject>({
    type: `products/${type}`,
    route,
    changes: true,
    mayBeEmpty: true,
    repeats: true,
    after({ args }, { dispatch }) {
      for (const request of renew?.(args) ?? []) dispatch(request);
    },
  });

const lesson: Renew<Lesson> = ({ idlesson }) => [
  createAction<Lesson>(lessonOperations.getLesson.type)({ idlesson }),
];
const ownList: Renew<Lesson> = () => [
  askForLaunch({ clean_lastUpdate: true }),
  feeds.actions.getFeeds(),
];
const catalogue: Renew<Collection> = () => [askForCatalogue()];

export const markOperations = {
  addLessonsLike: mark('add_lessons_like', '/LessonsLikes/create', lesson),
  deleteLessonsLike: mark('delete_lessons_like', '/LessonsLikes/delete', lesson),
  addLikeCollection: mark('add_like_collection', '/CollectionsLikes/create', catalogue),
  deleteLikeCollection: mark('delete_like_collection', '/CollectionsLikes/delete', catalogue),
  addVideosLike: mark<Video>('add_videos_like', '/VideosLikes/create'),
  deleteVideosLike: mark<Video>('delete_videos_like', '/VideosLikes/delete'),

  /** The member's to-do list. */
  addLessonsTodos: mark('add_lessons_todos', '/LessonsTodos/create', ownList),
  deleteLessonsTodos: mark('delete_lessons_todos', '/LessonsTodos/delete', ownList),
  addCollectionTodos: mark('add_collection_todos', '/CollectionsTodos/create', catalogue),
  deleteCollectionTodos: mark('delete_collection_todos', '/CollectionsTodos/delete', catalogue),
};
