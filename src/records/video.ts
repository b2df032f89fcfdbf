import type { Answer } from '@/records/answer';
import type { YesNo } from '@/records/values';

export type RawVideo = {
  idvideo: number;
  /** Address of an HLS playlist. */
  video: string;
  title: string;
  description: string;
  /** In seconds. */
  duration: number;
  video_size: string;
  likes: number;
  is_like: YesNo;
  view: number;
  timecode: { timecode: string | number; title: string; description: string }[];
  subtitles: unknown;
};

export type VideoAnswer = Answer<RawVideo>;
