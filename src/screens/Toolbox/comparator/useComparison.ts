import { useRef, useState } from 'react';
import type { FoundProduct } from '@/components/Learning/useListed';
import { ROUTES } from '@/constants/routes';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { go } from '@/navigation/navigate';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import type { Pair } from './usePair';

/** Has the server compare the two, and opens the table; else says why there is none. */
export function useComparison({ one, two }: Pair) {
  /** Of the pair that it was said of, and of no other. */
  const [fault, setFault] = useState<{ of: string; text: TextKey } | null>(null);
  const products = [one, two].filter((product): product is FoundProduct => product !== null);
  const ids = products.map(({ idproduct }) => idproduct);
  const of = ids.join(',');
  /** Whoever changes a product while the server compares doesn't wait for that table any more. */
  const asked = useRef(of);
  const request = useRequest(actions.products.compare, {
    answered({ response }) {
      if (asked.current !== of) return;
      go(ROUTES.APP.TOOLBOX.COMPARATOR_DETAILS, {
        selectedProducts: products,
        compared: list(response),
      });
    },
    refused: () => setFault({ of: asked.current, text: 'comparator_impossible_compare' }),
    failed: (failure) => setFault({ of: asked.current, text: failureText(failure) }),
  });
  return {
    isWaiting: request.isWaiting,
    fault: fault?.of === of ? fault.text : undefined,
    compare() {
      setFault(null);
      asked.current = of;
      void request.send({ ids });
      fanalytics.logEvent('comparator_event', { screen: 'comparator_view', id_product: of });
    },
  };
}
