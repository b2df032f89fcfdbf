import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { onBackOnline } from './useBackOnline';

/**
 * Whether a picture failed to load. It is retried when the device is back online, and when the
 * member returns to the app: Wi-Fi without internet counts as online, and sends no event when it
 * works again.
 */
export function usePictureFailure(source: number | string | null | undefined) {
  const [failed, setFailed] = useState<typeof source>();
  const hasFailed = Boolean(source) && failed === source;

  useEffect(() => {
    if (!hasFailed) return;
    const retry = () => setFailed(undefined);
    const stop = onBackOnline(retry);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') retry();
    });
    return () => {
      stop();
      subscription.remove();
    };
  }, [hasFailed]);

  return { hasFailed, onError: () => setFailed(source) };
}
