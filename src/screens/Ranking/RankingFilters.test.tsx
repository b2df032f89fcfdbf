import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import RankingFilters from './RankingFilters';

const launch = {
  store: { release_date: `${new Date().getFullYear() - 1}-09-02 08:00:00` },
  settings: { enseigne_brand_switch: 'yes' },
  categories: {
    products: [{ idcategory_store: 23, name: 'Audio' }],
    skills: [{ idcategory_store: 31, name: 'Selling' }],
    brands: [
      { idbrand: 4, name: 'Aurevia' },
      { idbrand: 5, name: 4711 },
    ],
  },
};

it('saves the chosen filters, but none that were cleared again', async () => {
  const { store, opened } = await renderScreen(ROUTES.APP.RANKING.FILTERS, RankingFilters, {
    '/Home/launchV2': { response: launch },
  });
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  const press = (name: string, role = 'checkbox') =>
    userEvent.press(screen.getByRole(role, { name }));
  // The company has had the app since last year.
  expect(screen.getAllByRole('checkbox', { name: /^20\d\d$/ })).toHaveLength(2);
  await press('Aurevia');
  await press('Aurevia');
  await press('Selling');
  await press('January');
  await press('Save', 'button');
  expect(opened()?.params).toEqual({
    screen: ROUTES.APP.RANKING.HOME,
    params: { fromFilters: { year: null, month: 0, idbrand: null, idcategory_store: 31 } },
  });
});
