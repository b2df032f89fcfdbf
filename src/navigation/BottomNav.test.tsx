import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderWithStore } from '@/testing/renderWithStore';
import { BottomNav } from './BottomNav';

const entry = { idproduct: 1, rating: null, idlessons: [11] };
const answers = {
  '/Home/launchV2': {
    member_key_points: {},
    response: {
      timestamp: 1,
      member: {},
      categories: {
        novelty: [
          { name: 'Week', products_lessons: [entry], products: [entry] },
          { name: 'Semaine', products: [entry] },
          { name: 'Month', products: [entry] },
        ],
      },
    },
  },
  '/Battles/getListV2': { response: { battles: [{ status: 'waiting' }, { status: 'won' }] } },
};

it('counts new lessons of this week and battles until the member has seen them', async () => {
  const { store, rerender } = await renderWithStore(<View />, answers);
  const ask = (...requests: Parameters<typeof store.dispatch>[0][]) =>
    act(async () => {
      for (const request of requests) await store.dispatch(request);
    });
  await ask(actions.auth.launch(), actions.battle.getBattles({ type: 'all' }));
  await rerender(<BottomNav currentRoute={{ name: ROUTES.APP.RANKING.HOME }} />);
  const names = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);
  expect(names()).toEqual(['Home', 'Lessons: 3', 'Battles: 1', 'Ranking', 'Toolbox']);
  await ask(actions.auth.removeNewsNotifs(), actions.battle.removeNotification());
  expect(names()).toEqual(['Home', 'Lessons', 'Battles', 'Ranking', 'Toolbox']);
});
