import type { PdfPage as Page, PdfDocument } from 'pdfjs-serverless';
import { useEffect, useRef, useState } from 'react';

/** Largest canvas that phones can draw; larger ones stay empty. */
const MAX_PIXELS = 16_000_000;

/** Aspect ratio of a page until it has loaded. */
const A4 = 297 / 210;

/** Whether the element is on the screen, or will be soon. */
function useIsNear(element: { current: HTMLElement | null }) {
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => setIsNear(!!entry?.isIntersecting), {
      rootMargin: '100%',
    });
    if (element.current) observer.observe(element.current);
    return () => observer.disconnect();
  }, [element]);
  return isNear;
}

interface PdfPageProps {
  document: PdfDocument;
  number: number;
  width: number;
  onFail: () => void;
}

/** One page as a picture, drawn only while it is near the screen. */
export function PdfPage({ document, number, width, onFail }: PdfPageProps) {
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [page, setPage] = useState<Page>();
  const [text, setText] = useState('');
  const isNear = useIsNear(frame);
  const full = page?.getViewport({ scale: 1 });
  const height = width * (full ? full.height / full.width : A4);

  useEffect(() => {
    if (!isNear || page) return;
    document.getPage(number).then(async (read) => {
      setPage(read);
      const { items } = await read.getTextContent();
      setText(items.map(({ str }) => str).join(' '));
    }, onFail);
  }, [document, isNear, number, onFail, page]);

  useEffect(() => {
    if (!canvas.current || !page || !isNear) return;
    const { width: natural } = page.getViewport({ scale: 1 });
    const wanted = (width / natural) * devicePixelRatio;
    const most = Math.sqrt(MAX_PIXELS / (width * height)) * (width / natural);
    const viewport = page.getViewport({ scale: Math.min(wanted, most) });
    canvas.current.width = viewport.width;
    canvas.current.height = viewport.height;
    const drawing = page.render({ canvas: canvas.current, viewport });
    // Ignore errors: cancelling also rejects the promise.
    drawing.promise.catch(() => undefined);
    return () => drawing.cancel();
  }, [height, isNear, page, width]);

  return (
    <div ref={frame} style={{ background: 'white', height, margin: '0 auto 10px', width }}>
      {isNear && (
        <canvas
          ref={canvas}
          role="img"
          aria-label={text || String(number)}
          style={{ height: '100%', width: '100%' }}
        />
      )}
    </div>
  );
}
