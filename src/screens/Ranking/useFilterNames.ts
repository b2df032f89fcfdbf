import { useTexts } from '@/localization/useTexts';
import { list } from '@/records/values';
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

/** What a ranking can be narrowed to, by name. */
export function useFilterNames() {
  const { t } = useTexts();
  const hasBrands = useBrand()((s) => s.general.showBrandsCategory, false);
  const { products, skills, brands } = useAppSelector((state) => selectLaunch(state).categories);
  return {
    t,
    months: MONTHS.map((month) => t(month)),
    /** Null where the company shows none. */
    brands: hasBrands ? list(brands).map(({ idbrand = 0, name }) => ({ id: idbrand, name })) : null,
    categories: [...list(products), ...list(skills)].map(({ idcategory_store = 0, name }) => ({
      id: idcategory_store,
      name,
    })),
  };
}
