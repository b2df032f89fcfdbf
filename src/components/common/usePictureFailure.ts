import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { onBackOnline } from './useBackOnline';

/**
 * Whether a picture could not be loaded. It gets another try once the connection is back, and once the
 * member is: a Wi-Fi that leads nowhere counts as a connection, and never tells when it works again.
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
