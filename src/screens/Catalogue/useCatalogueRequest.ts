import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useConnection } from '@/components/common/useConnection';
import { useNotice } from '@/components/common/useNotice';
import type { CatalogueList } from '@/database/schema';
import { useCatalogue } from '@/database/useRows';
import { faultText } from '@/localization/failureText';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { CatalogueAnswer } from '@/records/catalogue';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** A large company's catalogue is too much to ask for at each step back to it. */
const GOOD_FOR_MS = 5 * 60_000;

/**
 * A list of the catalogue as the device holds it. It is asked for when the screen comes to the
 * front, where it is missing, old, or the member has learnt something since; `refresh` brings the
 * launch data too.
 */
export function useCatalogueRequest(name: CatalogueList) {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const { isOffline } = useConnection();
  const { catalogue, isLoading } = useCatalogue(name);
  const broughtAt = useAppSelector((state) => state.products.data.catalogueAt) ?? 0;
  const [ending, setEnding] = useState<Ending<CatalogueAnswer>>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isMissing = !isLoading && !catalogue;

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
    // Of a lost connection the frame tells.
    const isNews = catalogue && !isOffline;
    if (isNews && (latest.status === 'failed' || latest.status === 'refused')) {
      notice(faultText(latest));
    }
  }

  useOnFocus(() => {
    if (isMissing || Date.now() - broughtAt > GOOD_FOR_MS) void ask();
  }, isMissing);
  useBackOnline(() => ending?.status === 'failed' && ask());

  return {
    /** Null until it is read, or while there is none. */
    entries: catalogue?.[name] ?? null,
    refresh,
    isRefreshing,
    /** Why there is no catalogue. */
    fault: ending?.status === 'failed' ? ending : undefined,
    hasFailed: ending !== undefined && ending.status !== 'answered',
  };
}
