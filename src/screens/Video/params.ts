import type { VideoItem } from '@/records/video';

/** The video of a lesson, a video with an id of its own, or any URL. */
interface KnownVideo {
  idlesson?: number | undefined;
  /** The product whose name is shown with the lesson's video. */
  idproduct?: number | undefined;
  idvideo?: number | undefined;
  /** The video's record, if the server has just sent it. */
  video?: VideoItem | undefined;
  videoUrl?: string | undefined;
}

declare module '@/navigation/params' {
  interface RouteParams {
    video_view: KnownVideo;
    video_view_new: KnownVideo;
    video_player: { videoUrl: string; onGoBack?: () => void };
  }
}
