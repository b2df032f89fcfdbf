import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Whether this browser plays HLS playlists by itself. */
export const playsPlaylists = () =>
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== '';

/**
 * Chromium plays the playlists of another server only when it asks for them in this way. Safari needs
 * no leave, and would then refuse a server that gives none.
 */
export const crossOrigin = 'chrome' in globalThis ? 'anonymous' : undefined;

/** Feeds a video element in browsers that don't. */
export function useStream(
  video: RefObject<HTMLVideoElement | null>,
  source: string,
  onFailure: (() => void) | undefined,
): void {
  const fail = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    if (playsPlaylists()) return;
    let isWanted = true;
    let stop = () => {};
    import('hls.js/light').then(
      ({ default: Stream }) => {
        if (!isWanted || !video.current) return;
        const stream = new Stream();
        stop = () => stream.destroy();
        stream.on(Stream.Events.ERROR, (_, { fatal }) => fatal && fail());
        stream.loadSource(source);
        stream.attachMedia(video.current);
      },
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
      stop();
    };
  }, [source, video]);
}
