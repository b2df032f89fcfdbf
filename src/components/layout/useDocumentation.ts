import { faqSelector, rulesSelector, selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useCachedList } from './useCachedList';

const kinds = {
  rules: { select: rulesSelector, trigger: actions.auth.getRules },
  faq: { select: faqSelector, trigger: actions.auth.getFAQ },
};

/** The company's game rules or FAQ, by category; empty if it has none. */
export function useDocumentation(kind: keyof typeof kinds) {
  const { select, trigger } = kinds[kind];
  const categories = useAppSelector(select) ?? [];
  const iddocumentation = useAppSelector((state) => selectLaunch(state).documents?.[kind]);
  return useCachedList(trigger, iddocumentation ? { iddocumentation } : null, categories);
}
