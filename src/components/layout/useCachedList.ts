import { useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import type { Trigger } from '@/state/framework/createAction';
import type { Failed } from '@/state/framework/operation';
import { useRequest } from '@/state/useRequest';

/**
 * A whole list saved in the state. It is refreshed whenever the page comes to the front; meanwhile,
 * and offline, the saved one shows. `args`: arguments of the request; null sends none.
 *
 *     const found = useCachedList(actions.auth.getFAQ, { iddocumentation }, faq);
 *     <ListFooter pages={found} empty={{ text }} />    spinner, empty message or retry
 */
export function useCachedList<Args extends object, Item>(
  trigger: Trigger<Args, unknown>,
  args: Args | null,
  items: readonly Item[],
) {
  const [ending, setEnding] = useState<Failed | 'done' | null>(null);
  const request = useRequest(trigger, {
    answered: () => setEnding('done'),
    refused: () => setEnding({ status: 'refused' }),
    failed: (failure) => setEnding({ status: 'failed', failure }),
  });

  function load() {
    if (!args) return setEnding('done');
    setEnding(null);
    void (request.send as (wanted: Args) => Promise<void>)(args);
  }
  useLoadOnVisit(load, JSON.stringify(args));

  return {
    items,
    status: ending ? ('done' as const) : ('loading' as const),
    fault: ending === 'done' || items.length > 0 ? null : ending,
    isWhole: ending !== null,
    more: load,
  };
}
