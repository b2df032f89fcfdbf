import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { faqSelector, rulesSelector, selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import type { Failed } from '@/state/usePages';
import { useRequest } from '@/state/useRequest';
import { useBackOnline } from './useBackOnline';

const kinds = {
  rules: { select: rulesSelector, trigger: actions.auth.getRules },
  faq: { select: faqSelector, trigger: actions.auth.getFAQ },
};

/**
 * The company's game rules, or its questions and answers, by category. They are asked for whenever
 * the page comes to the front; meanwhile, and without a connection, those held from before show.
 *
 *     const faq = useDocumentation('faq');
 *     <ListFoot pages={faq} empty={{ text }} />    waits, says that there is nothing, or tries again
 */
export function useDocumentation(kind: keyof typeof kinds) {
  const { select, trigger } = kinds[kind];
  const items = useAppSelector(select) ?? [];
  const iddocumentation = useAppSelector((state) => selectLaunch(state).documents?.[kind]);
  const [ending, setEnding] = useState<Failed | 'done' | null>(null);
  const request = useRequest(trigger, {
    answered: () => setEnding('done'),
    refused: () => setEnding({ status: 'refused' }),
    failed: (failure) => setEnding({ status: 'failed', failure }),
  });

  function load() {
    // A company may have written none.
    if (!iddocumentation) return setEnding('done');
    setEnding(null);
    void request.send({ iddocumentation });
  }
  useOnFocus(load, iddocumentation);
  useBackOnline(load);

  return {
    items,
    status: ending ? ('done' as const) : ('loading' as const),
    fault: ending === 'done' || items.length > 0 ? null : ending,
    isWhole: true,
    more: load,
  };
}
