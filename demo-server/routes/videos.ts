import { rawVideo } from '../answers/video.ts';
import { integer, optional, orEmpty } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { videoOf } from '../world/lessonParts.ts';

export const videoRoutes: Route[] = [
  memberRoute(
    '/Videos/get',
    { idvideo: integer, idnotification: optional(orEmpty(integer)) },
    ({ idvideo }, { company, member }) => {
      const lesson = company.lessons.find(({ idlesson }) => videoOf(idlesson) === idvideo);
      if (!lesson?.clip) throw new Refusal('KO-VIDEO-UNKNOWN');
      lesson.video.views += 1;
      return { response: rawVideo(lesson, member) };
    },
  ),
];
