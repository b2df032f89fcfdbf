import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardRoom as Native } from './KeyboardRoom';

/** Phone browsers lay the keyboard over the page; only the visual viewport tells its height. */
function freeHeight(): number | '100%' {
  const { visualViewport } = window;
  // A page that is zoomed in shows a part of itself: that is no keyboard.
  if (!visualViewport || visualViewport.scale > 1) return '100%';
  return window.innerHeight - visualViewport.height > 1 ? visualViewport.height : '100%';
}

export const KeyboardRoom: typeof Native = ({ children }) => {
  const [height, setHeight] = useState(freeHeight);

  useEffect(() => {
    const viewport = window.visualViewport;
    function onResize() {
      setHeight(freeHeight());
      // Safari moves the whole page up to show the field; the page has made room by itself.
      if (freeHeight() !== '100%') window.scrollTo(0, 0);
    }
    viewport?.addEventListener('resize', onResize);
    return () => viewport?.removeEventListener('resize', onResize);
  }, []);

  return <View style={{ height }}>{children}</View>;
};
