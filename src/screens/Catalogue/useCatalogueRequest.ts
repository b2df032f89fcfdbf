import { useState } from 'react';
import { failureText } from '@/localization/failureText';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { CatalogueAnswer } from '@/records/catalogue';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import { useAppDispatch } from '@/state/store';

/** What the member reads where no catalogue has come. */
function problemOf(ending: Ending<CatalogueAnswer> | undefined) {
  if (ending?.status === 'failed') return failureText(ending.failure);
  const hasNone = ending?.status === 'answered' && !ending.data.response;
  return ending?.status === 'refused' || hasNone ? 'common_error' : undefined;
}

/**
 * Asks for the catalogue whenever the screen comes to the front, for the member may have learnt
 * something meanwhile; `refresh` asks for the launch data too. The answer stands in `useCatalogue`.
 */
export function useCatalogueRequest() {
  const dispatch = useAppDispatch();
  const [ending, setEnding] = useState<Ending<CatalogueAnswer>>();
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function ask() {
    setEnding(await dispatch(actions.products.getCategories()));
  }

  async function refresh() {
    setIsRefreshing(true);
    dispatch(actions.auth.launch());
    await ask();
    setIsRefreshing(false);
  }

  useOnFocus(ask);

  return { refresh, isRefreshing, problem: problemOf(ending) };
}
