import type { RawVideo } from '../../src/records/video.ts';
import { clip } from '../pictures/addresses.ts';
import { SCENE, videoTexts } from '../world/companies/videoTexts.ts';
import { videoOf } from '../world/lessonParts.ts';
import type { Lesson, Member } from '../world/types.ts';

/** Null for a lesson without a video. */
export function rawVideo(lesson: Lesson, viewer: Member): RawVideo | null {
  const { idlesson, title, clip: name, video } = lesson;
  if (!name) return null;
  const { description = '', chapters = [] } = videoTexts[name] ?? {};
  const idvideo = videoOf(idlesson);
  return {
    idvideo,
    video: clip(name),
    title,
    description,
    duration: SCENE * chapters.length,
    video_size: '',
    likes: video.likes,
    is_like: viewer.marks.VideosLikes.has(idvideo) ? 'yes' : 'no',
    view: video.views,
    timecode: chapters.map(([chapter, content], index) => ({
      timecode: String(SCENE * index),
      title: chapter,
      description: content,
    })),
    subtitles: null,
  };
}
