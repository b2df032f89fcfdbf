/*
 * Returns the pages of the lessons asked for, leaving out ids that match none.
 */
import { rawLessonPage } from '../answers/lessons.ts';
import { integer, optional, orEmpty, texts } from '../http/fields.ts';
import { memberRoute, type Route } from '../http/route.ts';

export const lessonRoutes: Route[] = [
  memberRoute(
    '/Lessons/getListV2',
    // Several ids come as one text, joined by commas.
    { idlesson: texts, idnotification: optional(orEmpty(integer)) },
    ({ idlesson }, { company, member }) => {
      // join() also puts commas between entries, so "3,5" and "8" become 3, 5 and 8.
      const ids = idlesson.join().split(',').map(Number);
      // The result follows the company's lesson order, not the order of the ids.
      const lessons = company.lessons.filter((lesson) => ids.includes(lesson.idlesson));
      return { response: lessons.map((lesson) => rawLessonPage(company, lesson, member)) };
    },
  ),
];
