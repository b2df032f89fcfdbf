import { useEffect, useState } from 'react';
import { watchReturn } from './useBackOnline';

/** Whether a picture could not be loaded. It gets another try once the connection is back. */
export function usePictureFailure(source: number | string | null | undefined) {
  const [failed, setFailed] = useState<typeof source>();
  const hasFailed = Boolean(source) && failed === source;

  useEffect(() => {
    if (hasFailed) return watchReturn(() => setFailed(undefined));
  }, [hasFailed]);

  return { hasFailed, onError: () => setFailed(source) };
}
