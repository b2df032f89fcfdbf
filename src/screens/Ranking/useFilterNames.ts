import { useTexts } from '@/localization/useTexts';
import { list, textOf } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { useBrand } from '@/theme/useBrand';

const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

const named = (id = 0, name: unknown) => ({ id, name: textOf(name) });

/** Names of everything by which a ranking can be filtered. */
export function useFilterNames() {
  const { t } = useTexts();
  const hasBrands = useBrand()((s) => s.general.showBrandsCategory, false);
  const { products, skills, brands } = useAppSelector((state) => selectLaunch(state).categories);
  return {
    t,
    months: MONTHS.map((month) => t(month)),
    /** Null where the company shows none. */
    brands: hasBrands ? list(brands).map(({ idbrand, name }) => named(idbrand, name)) : null,
    categories: [...list(products), ...list(skills)].map(({ idcategory_store, name }) =>
      named(idcategory_store, name),
    ),
  };
}
