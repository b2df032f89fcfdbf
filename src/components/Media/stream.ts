import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Whether this browser plays HLS playlists by itself. */
const playsPlaylists = () =>
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== '';

/**
 * Chromium plays the playlists of another server only when it asks for them in this way. Safari needs
 * no leave, and would then refuse a server that gives none.
 */
export const crossOrigin = 'chrome' in globalThis ? 'anonymous' : undefined;

/**
 * Feeds a video element, in browsers that play no playlists by a library. Taken off the page while it may
 * still load, an element would live on with its player and all of that page.
 */
export function useStream(
  video: RefObject<HTMLVideoElement | null>,
  source: string,
  onFailure: (() => void) | undefined,
): void {
  const fail = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    const node = video.current;
    if (node && playsPlaylists()) {
      node.setAttribute('src', source);
      return () => {
        node.removeAttribute('src');
        node.load();
      };
    }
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
