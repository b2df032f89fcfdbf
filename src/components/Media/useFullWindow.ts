import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useBackPress } from '@/platform/useBackPress';

/** Safari below 17 has no popovers: iPhones show the video element alone in full screen. */
function showAlone(node: HTMLElement) {
  const video: (HTMLVideoElement & { webkitEnterFullscreen?: () => void }) | null =
    node.querySelector('video');
  video?.webkitEnterFullscreen?.();
}

function coverWindow(node: HTMLElement) {
  if (!('popover' in node)) return showAlone(node);
  node.popover = 'auto';
  node.showPopover();
}

/**
 * Full screen in browsers. If they refuse it (no press before, or an iPhone), a popover at least
 * covers the whole window.
 */
export function useFullWindow(
  element: RefObject<HTMLElement | null>,
  onChange: ((isFull: boolean) => void) | undefined,
) {
  const [isFull, setIsFull] = useState(false);
  const opener = useRef<HTMLElement>(null);
  const tell = useEffectEvent((isNow: boolean) => {
    setIsFull(isNow);
    onChange?.(isNow);
  });

  useEffect(() => {
    const node = element.current;
    if (!node) return;
    const onScreen = () => tell(document.fullscreenElement === node);
    const onWindow = (event: Event) => {
      const isOpen = (event as ToggleEvent).newState === 'open';
      if (!isOpen) node.popover = null;
      tell(isOpen);
    };
    node.addEventListener('fullscreenchange', onScreen);
    node.addEventListener('toggle', onWindow);
    return () => {
      node.removeEventListener('fullscreenchange', onScreen);
      node.removeEventListener('toggle', onWindow);
    };
  }, [element]);

  // Focus the first button in full screen; restore the focus afterwards.
  useEffect(() => {
    if (!isFull) return;
    element.current?.querySelector<HTMLElement>('[role=button], button')?.focus();
    return () => opener.current?.focus();
  }, [element, isFull]);

  function leave() {
    if (document.fullscreenElement) void document.exitFullscreen();
    else element.current?.hidePopover();
  }

  useBackPress(isFull ? leave : undefined);

  return {
    isFull,
    leave,

    async enter() {
      const node = element.current;
      if (!node) return;
      // Browsers drop the focus when full screen starts: remember it.
      opener.current = document.activeElement as HTMLElement | null;
      try {
        await node.requestFullscreen();
      } catch {
        coverWindow(node);
      }
    },
  };
}
