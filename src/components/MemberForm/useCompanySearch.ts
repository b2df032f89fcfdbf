import { pickablePoss } from '@/records/pos';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { useDebounce } from '@/utils/useDebounce';
import { MIN_LETTERS } from './SearchSelect';

type Common = { code_store: string; code_language: string | null; limit: number };

/** Finds a company's shops, or the companies that it works with, by their names. */
export function useCompanySearch(common: Common) {
  const shops = usePages(actions.auth.getPosList, ({ response }) => pickablePoss(response));
  const searchCompanies = useDebounce((text: string) => {
    const pos = text.trim();
    if (pos.length >= MIN_LETTERS) void shops.load({ ...common, pos });
  });
  return { shops, searchCompanies };
}
