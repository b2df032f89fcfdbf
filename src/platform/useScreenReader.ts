import { useEffect, useState } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';

interface Reader {
  isReading: boolean;
  /** Props of the moving view. */
  watched: Pick<ViewProps, 'onFocus' | 'onBlur'>;
}

/**
 * Whether a view that moves automatically must stop, because somebody uses it by screen reader or
 * keyboard. Phones only tell that a screen reader is on.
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
