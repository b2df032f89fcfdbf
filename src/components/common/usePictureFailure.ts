import { useEffect, useState } from 'react';
import { watchConnection } from '@/platform/connection';

/** Whether a picture could not be loaded. It gets another try once the connection is back. */
export function usePictureFailure(source: number | string | null | undefined) {
  const [failed, setFailed] = useState<typeof source>();
  const hasFailed = Boolean(source) && failed === source;

  useEffect(() => {
    if (!hasFailed) return;
    let wasOffline = false;
    return watchConnection((isConnected) => {
      if (isConnected && wasOffline) setFailed(undefined);
      wasOffline = !isConnected;
    });
  }, [hasFailed]);

  return { hasFailed, onError: () => setFailed(source) };
}
