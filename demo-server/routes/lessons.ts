import { videoOf } from '../answers/collection.ts';
import { rawLessonPage, rawVideo } from '../answers/lessons.ts';
import { optional, orEmpty, texts, whole } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';

const idnotification = optional(orEmpty(whole));

export const lessonRoutes: Route[] = [
  memberRoute(
    '/Lessons/getListV2',
    // Several ids come as one text, joined by commas.
    { idlesson: texts, idnotification },
    ({ idlesson }, { company, member }) => {
      const ids = idlesson.join().split(',').map(Number);
      const lessons = company.lessons.filter((lesson) => ids.includes(lesson.idlesson));
      return { response: lessons.map((lesson) => rawLessonPage(company, lesson, member)) };
    },
  ),
  memberRoute('/Videos/get', { idvideo: whole, idnotification }, ({ idvideo }, { company }) => {
    const lesson = company.lessons.find(({ idlesson }) => videoOf(idlesson) === idvideo);
    const response = lesson && rawVideo(lesson);
    if (!response) throw new Refusal('KO-VIDEO-UNKNOWN');
    return { response };
  }),
];
