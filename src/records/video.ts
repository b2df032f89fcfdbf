import type { Answer } from '@/records/answer';
import { isYes, type Loose, list, record, type YesNo } from '@/records/values';

export type RawVideo = {
  idvideo: number;
  /** Address of an HLS playlist. */
  video: string;
  title: string;
  description: string;
  /** Length of the video in seconds. */
  duration: number;
  video_size: string;
  likes: number;
  is_like: YesNo;
  view: number;
  /** Chapters: `timecode` is the start in seconds, `description` HTML. */
  timecode: { timecode: string; title: string; description: string }[];
  subtitles: unknown;
};

export type VideoAnswer = Answer<RawVideo>;

/** A chapter, which starts at `timecode`, in seconds. */
export type VideoChapter = { timecode: number; title: string; content: string };

export type VideoItem = {
  id: number;
  url: string;
  duration: number;
  title: string;
  likes: number;
  is_like: boolean;
  description: string;
  sections: VideoChapter[];
  view: number;
};

export function videoGenerator(raw: Loose<RawVideo>): VideoItem {
  const video = record(raw);
  return {
    id: video.idvideo,
    url: video.video,
    duration: video.duration,
    title: video.title,
    likes: video.likes,
    is_like: isYes(video.is_like),
    description: video.description,
    sections: list(video.timecode).map(({ timecode, title, description }) => ({
      timecode: Number(timecode ?? 0),
      title,
      content: description,
    })),
    view: video.view,
  };
}
