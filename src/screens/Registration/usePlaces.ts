import { useBackOnline } from '@/components/layout/useBackOnline';
import { citiesGenerator } from '@/records/city';
import { pickablePoss } from '@/records/pos';
import { actions } from '@/state/domains';
import type { RegistrationForm } from './form';
import { useLookUp } from './useLookUp';

/** The lists from which members pick where they work. */
export function usePlaces(code_store: string, { city, language }: RegistrationForm) {
  const cities = useLookUp(actions.auth.getCitiesList, ({ response }) => citiesGenerator(response));
  const shops = useLookUp(actions.auth.getPosList, ({ response }) => pickablePoss(response));
  const common = { code_store, limit: 100, code_language: language };
  const loadShops = () => void shops.load({ ...common, city: city?.city, zipcode: city?.zipcode });
  useBackOnline(() => {
    if (city && shops.status === 'failed') loadShops();
  });

  return {
    cities,
    /** The shops of the city, or the companies that were searched. */
    shops,
    searchCities: (text: string) =>
      cities.search(text, (found) => [
        Number.isNaN(Number(found)) ? { code_store, city: found } : { code_store, zipcode: found },
      ]),
    searchCompanies: (text: string) => shops.search(text, (pos) => [{ ...common, pos }]),
    loadShops,
  };
}
