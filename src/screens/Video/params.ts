import type { VideoItem } from '@/records/video';

/** The video of a lesson, one that a banner or a message names, or whatever lies at an address. */
interface KnownVideo {
  idlesson?: number | undefined;
  /** The video of its lesson bears its name. */
  idproduct?: number | undefined;
  idvideo?: number | undefined;
  /** What the server has just said of it. */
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
