'use dom';

import type { DOMProps } from 'expo/dom';
import { getDocument, type PdfDocument } from 'pdfjs-serverless';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { colors } from '@/theme/theme';
import './olderBrowsers';
import { PdfPage } from './PdfPage';
import { textZoom } from './textZoom';
import { usePinch } from './usePinch';

interface PdfPagesProps {
  /** The file as Base64 text. */
  content: string;
  /** Name of the document for screen readers. */
  label: string;
  /** Zoom factor. 1: the page is as wide as the screen. */
  zoom: number;
  /** Page to scroll to. `turn` grows with each request, as the member may have scrolled since. */
  target: { page: number; turn: number };
  onRead: (pages: number) => Promise<void>;
  /** The page in the middle of the screen. */
  onPage: (page: number) => Promise<void>;
  onZoom: (zoom: number) => Promise<void>;
  onFail: () => Promise<void>;
  dom?: DOMProps;
}

/** The pages of a document below one another. On phones this runs in a web view. */
export default function PdfPages({ content, label, zoom, target, ...on }: PdfPagesProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const [document, setDocument] = useState<PdfDocument>();
  const [width, setWidth] = useState(0);
  const size = useRef<{ width: number; zoom: number }>(undefined);
  /** Scroll position before a resize: browsers change it when the screen or the pages do. */
  const scrolled = useRef({ left: 0, top: 0 });
  const pages = useRef<HTMLDivElement>(null);
  const onRead = useEffectEvent(async (read: PdfDocument) => {
    await on.onZoom(await textZoom(read));
    setDocument(read);
    void on.onRead(read.numPages);
  });
  const onFail = useEffectEvent(() => void on.onFail());
  usePinch(pages, (by) => void on.onZoom(zoom * by));

  useEffect(() => {
    const bytes = atob(content);
    // `Uint8Array.from` would take ten times as long, and crash on the largest files.
    const data = new Uint8Array(bytes.length);
    for (let at = 0; at < bytes.length; at += 1) data[at] = bytes.charCodeAt(at);
    const loading = getDocument({ data, useSystemFonts: true });
    loading.promise.then((read) => onRead(read)).catch(() => onFail());
    return () => void loading.destroy();
  }, [content]);

  useEffect(() => {
    const node = scroller.current;
    if (!node) return;
    const observer = new ResizeObserver(() => setWidth(node.clientWidth));
    observer.observe(node);
    return () => observer.disconnect();
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn counts
  useEffect(() => {
    const page = pages.current?.children[target.page - 1] as HTMLElement | undefined;
    scroller.current?.scrollTo({ top: page?.offsetTop ?? 0 });
  }, [target.page, target.turn]);

  useLayoutEffect(() => {
    const node = scroller.current;
    if (!node || width === 0) return;
    const { left, top } = scrolled.current;
    const before = size.current ?? { width, zoom: 1 };
    size.current = { width, zoom };
    const change = (width * zoom) / (before.width * before.zoom);
    // Zoom around the centre; keep the top line after a rotation.
    const y = zoom !== before.zoom && top > 0 ? node.clientHeight / 2 : 0;
    node.scrollTo((left + before.width / 2) * change - width / 2, (top + y) * change - y);
  }, [zoom, width]);

  function onScroll() {
    const node = scroller.current;
    // After a rotation, ignore scrolling until the pages have resized.
    if (!node || node.clientWidth !== size.current?.width) return;
    const { scrollLeft, scrollTop, clientHeight } = node;
    scrolled.current = { left: scrollLeft, top: scrollTop };
    const middle = scrollTop + clientHeight / 2;
    const passed = [...(pages.current?.children ?? [])].filter(
      (page) => (page as HTMLElement).offsetTop <= middle,
    );
    void on.onPage(Math.max(1, passed.length));
  }

  const numbers = Array.from({ length: document?.numPages ?? 0 }, (_, index) => index + 1);
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset belongs to a form
    <div
      ref={scroller}
      onScroll={onScroll}
      role="group"
      aria-label={label}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it
      tabIndex={0}
      style={{ background: colors.silver, inset: 0, overflow: 'auto', position: 'absolute' }}
    >
      {/* The browser's own pinch would enlarge the whole app. */}
      <div ref={pages} style={{ touchAction: 'pan-x pan-y' }}>
        {document &&
          width > 0 &&
          numbers.map((number) => (
            <PdfPage
              key={number}
              document={document}
              number={number}
              width={width * zoom}
              onFail={() => void on.onFail()}
            />
          ))}
      </div>
    </div>
  );
}
