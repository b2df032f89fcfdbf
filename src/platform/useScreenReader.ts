import { useEffect, useState } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';

interface Reader {
  isReading: boolean;
  /** For the view of the part. */
  watched: Pick<ViewProps, 'onFocus' | 'onBlur'>;
}

/**
 * For a part that moves by itself: whether somebody goes through it by screen reader or keyboard, who
 * would lose their place. Phones tell only that a screen reader is on.
 */
export function useScreenReader(): Reader {
  const [isReading, setIsReading] = useState(false);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReading);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReading, () => undefined);
    return () => subscription.remove();
  }, []);
  return { isReading, watched: {} };
}
