import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Whether this browser plays HLS playlists by itself. */
const playsPlaylists = () =>
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== '';

/**
 * Chromium plays another server's playlists only with CORS. Safari doesn't need it, and with it
 * would refuse servers that don't allow it.
 */
export const crossOrigin = 'chrome' in globalThis ? 'anonymous' : undefined;

/**
 * Loads an HLS stream into a video element, with a library where browsers need one. Stops loading
 * when unmounted: otherwise the whole page stays in memory.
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
