import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { recordError } from '@/services/crashReports';
import type { BarcodeCamera as native } from './BarcodeCamera';

/** Five times a second is as good as at once, and leaves the processor to the picture. */
const PAUSE_MS = 200;

async function showCamera(video: HTMLVideoElement, signal: AbortSignal, onLost: () => void) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 } },
  });
  for (const track of stream.getTracks()) {
    if (signal.aborted) track.stop();
    signal.addEventListener('abort', () => track.stop());
    track.addEventListener('ended', onLost);
  }
  video.srcObject = stream;
}

/** Browsers ask for the camera only once: after a refusal, the member has to find the setting. */
async function isBlocked(): Promise<boolean> {
  const permission = await navigator.permissions.query({ name: 'camera' });
  return permission.state === 'denied';
}

async function readCodes(
  video: HTMLVideoElement,
  signal: AbortSignal,
  anyKind: boolean,
  onRead: (code: string) => void,
) {
  // The reader is heavy: load it only once the camera is open.
  const { loadBarcodeReader } = await import('./loadBarcodeReader');
  const codesIn = await loadBarcodeReader(anyKind);
  while (!signal.aborted) {
    const codes = await codesIn(video);
    if (!signal.aborted) codes.forEach(onRead);
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}

/** Reads barcodes with a library, as not every browser can do it itself. */
export const BarcodeCamera: typeof native = ({ anyKind, onRead, onProblem }) => {
  const video = useRef<HTMLVideoElement>(null);
  const [isSeen, setIsSeen] = useState(AppState.currentState === 'active');
  const tell = useEffectEvent(onRead);
  const report = useEffectEvent(onProblem);

  // Turn the camera off while another browser tab is in front.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      setIsSeen(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    const screen = video.current;
    if (!screen || !isSeen) return;
    const leaving = new AbortController();
    const { signal } = leaving;
    // The camera is refused, missing, unplugged, or used by another program.
    const refuse = async () => {
      // Not every browser reports the permission.
      const isForGood = await isBlocked().catch(() => false);
      if (!signal.aborted) report(isForGood ? 'blocked by the browser' : 'refused');
    };
    const fail = (error: unknown) => {
      recordError(error);
      if (!signal.aborted) report('failed');
    };
    showCamera(screen, signal, refuse).then(
      () => readCodes(screen, signal, anyKind, (code) => tell(code)).catch(fail),
      refuse,
    );
    return () => leaving.abort();
  }, [isSeen, anyKind]);

  return <video ref={video} autoPlay muted playsInline aria-hidden style={fill} />;
};

const fill = {
  height: '100%',
  inset: 0,
  objectFit: 'cover',
  position: 'absolute',
  width: '100%',
} as const;
