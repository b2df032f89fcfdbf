import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useConnection } from '@/components/common/useConnection';
import { useNotice } from '@/components/common/useNotice';
import type { CatalogueList } from '@/database/schema';
import { useCatalogue } from '@/database/useRows';
import { faultText } from '@/localization/failureText';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import { useAppDispatch } from '@/state/store';

/**
 * A list of the stored catalogue. It is requested if missing, or with `isFresh` on each visit;
 * `refresh` also updates the launch data.
 */
export function useCatalogueRequest(name: CatalogueList, isFresh: boolean) {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const { isOffline } = useConnection();
  const { catalogue, isLoading } = useCatalogue(name);
  const [ending, setEnding] = useState<Ending<unknown>>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isWanted = isFresh || (!isLoading && !catalogue);

  async function ask() {
    const latest = await dispatch(actions.products.getCategories());
    setEnding(latest);
    return latest;
  }

  async function refresh() {
    setIsRefreshing(true);
    dispatch(actions.auth.launch());
    const latest = await ask();
    setIsRefreshing(false);
    // `AppLayout` already says that the device is offline.
    const isNews = catalogue && !isOffline;
    if (isNews && (latest.status === 'failed' || latest.status === 'refused')) {
      notice(faultText(latest));
    }
  }

  useOnFocus(() => {
    if (isWanted) void ask();
  }, isWanted);
  useBackOnline(() => ending?.status === 'failed' && ask());

  return {
    /** The list's entries. Null until they are read, or while there are none. */
    entries: catalogue?.[name] ?? null,
    refresh,
    isRefreshing,
    /** Why the last request failed. */
    fault: ending?.status === 'failed' ? ending : undefined,
    hasFailed: ending !== undefined && ending.status !== 'answered',
  };
}
