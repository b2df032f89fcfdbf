declare module '@/navigation/params' {
  interface RouteParams {
    /** The video of a lesson, one that a banner or a message names, or whatever lies at an address. */
    video_view: {
      idlesson?: number | undefined;
      /** The video of its lesson bears its name. */
      idproduct?: number | undefined;
      idvideo?: number | undefined;
      videoUrl?: string | undefined;
      /** Closing it leads to Home. */
      isVideoFromNotification?: boolean;
    };
  }
}

export {};
