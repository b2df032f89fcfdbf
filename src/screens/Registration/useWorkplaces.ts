import { useBackOnline } from '@/components/common/useBackOnline';
import { MIN_LETTERS } from '@/components/MemberForm/SearchSelect';
import { useCompanySearch } from '@/components/MemberForm/useCompanySearch';
import { citiesGenerator } from '@/records/city';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { useDebounce } from '@/utils/useDebounce';
import type { RegistrationForm } from './form';

/** The lists from which members pick where they work. */
export function useWorkplaces(code_store: string, { city, language }: RegistrationForm) {
  const common = { code_store, limit: 100, code_language: language };
  const cities = usePages(actions.auth.getCitiesList, ({ response }) => citiesGenerator(response), {
    keyOf: ({ label }) => label,
  });
  const { shops, searchCompanies } = useCompanySearch(common);

  function loadShops() {
    // Remove the previous city's shops while the new ones are loading.
    shops.clear();
    void shops.load({ ...common, city: city?.city, zipcode: city?.zipcode });
  }
  useBackOnline(() => {
    if (city && shops.fault) loadShops();
  });

  const searchCities = useDebounce((text: string) => {
    const found = text.trim();
    if (found.length < MIN_LETTERS) return;
    const isName = Number.isNaN(Number(found));
    void cities.load({ code_store, ...(isName ? { city: found } : { zipcode: found }) });
  });

  return {
    cities,
    /** The shops of the city, or the companies that were searched. */
    shops,
    searchCities,
    searchCompanies,
    loadShops,
  };
}
