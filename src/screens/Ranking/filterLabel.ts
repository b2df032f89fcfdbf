import type { T } from '@/localization/useTexts';
import type { RankingBoard } from '@/records/ranking';
import type { RankingFilterChoice } from '@/state/ranking/ranking';

type Counted = Pick<RankingBoard, 'filters' | 'isFiltered'> & {
  /** Undefined until the ranking arrives: the server chooses the period. */
  periodeType?: RankingBoard['periodeType'] | undefined;
};

/** The filters as the server will return them. */
export function expectedFilters(chosen: Partial<RankingFilterChoice> = {}): Counted {
  const { year = null, month = null, idbrand, idcategory_store } = chosen;
  const filters = {
    idcategory_store: idcategory_store ? [idcategory_store] : null,
    idbrand: idbrand ? [idbrand] : null,
    year,
    month: month === null ? null : month + 1,
  };
  return { filters, isFiltered: Object.values(filters).some(Boolean) };
}

const PERIODS = {
  week: 'ranking_filter_week',
  month: 'ranking_filter_month',
  year: 'ranking_filter_year',
} as const;

interface Named {
  id: number;
  name: string;
}

interface Names {
  t: T;
  /** Names of the twelve months, from January. */
  months: readonly string[];
  /** Null where the company shows none. */
  brands: readonly Named[] | null;
  categories: readonly Named[];
}

/** Describes a ranking's filters: "Audio - All brands - March - 2026". */
export function filterLabel({ filters, periodeType }: Counted, names: Names): string {
  const { t, months, brands, categories } = names;
  const { year, month, idbrand, idcategory_store } = filters;
  const monthName = month && months[month - 1];
  const standing =
    periodeType === null ? 'ranking_filter_all_time' : periodeType && PERIODS[periodeType];
  const period = monthName ? 'ranking_filter_year' : standing;
  const category = categories.find(({ id }) => id === idcategory_store?.[0]);
  const brand = brands?.find(({ id }) => id === idbrand?.[0]);
  return [
    (idcategory_store && category?.name) || t('ranking_filter_all_categories'),
    brands && ((idbrand && brand?.name) || t('ranking_filter_all_brand')),
    monthName,
    year ?? (period && t(period)),
  ]
    .filter(Boolean)
    .join(' - ');
}
