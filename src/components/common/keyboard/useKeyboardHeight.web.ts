import { useEffect, useState } from 'react';
import type { useKeyboardHeight as native } from './useKeyboardHeight';

/** Phone browsers put the keyboard over the page; only the visual viewport shows its height. */
function coveredHeight(): number {
  const { visualViewport } = window;
  // Zooming also shrinks the visual viewport, without any keyboard.
  if (!visualViewport || visualViewport.scale > 1) return 0;
  const height = window.innerHeight - visualViewport.height;
  return height > 1 ? height : 0;
}

export const useKeyboardHeight: typeof native = () => {
  const [height, setHeight] = useState(coveredHeight);
  useEffect(() => {
    const viewport = window.visualViewport;
    const measure = () => setHeight(coveredHeight());
    viewport?.addEventListener('resize', measure);
    return () => viewport?.removeEventListener('resize', measure);
  }, []);
  return height;
};
