import { useState } from 'react';
import type { FoundProduct } from '@/components/Learning/useListedProducts';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { go } from '@/navigation/navigate';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import type { Pair } from './usePair';

/** Requests the comparison and opens it, or returns an error. */
export function useComparison({ one, two }: Pair) {
  const [fault, setFault] = useState<TextKey>();
  const products = [one, two].filter((product): product is FoundProduct => product !== null);
  const ids = products.map(({ idproduct }) => idproduct);
  const { send, isWaiting, drop } = useRequest(actions.products.compare, {
    answered({ response }) {
      go(ROUTES.APP.TOOLBOX.COMPARATOR_DETAILS, {
        selectedProducts: products,
        compared: list(response),
      });
    },
    ...faultHandlers(setFault, 'comparator_impossible_compare'),
  });
  return {
    isWaiting,
    fault,
    compare() {
      setFault(undefined);
      void send({ ids });
      fanalytics.logEvent('comparator_event', {
        screen: 'comparator_view',
        id_product: ids.join(','),
      });
    },
    /** Drops a pending comparison, because the pair has changed. */
    reset() {
      setFault(undefined);
      drop();
    },
  };
}
