import { createLessons } from '@/database/dbOperation';
import type { LessonListAnswer } from '@/records/lessonPage';
import type { VideoAnswer } from '@/records/video';
import { operations } from '@/state/framework/operation';
import type { ProductsData } from './data';

const operation = operations<ProductsData>();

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
};
