import { screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import RankingArchived from './RankingArchived';

it('shows when a running ranking ends, even if the server sends empty archive fields', async () => {
  const contest = {
    idachievement: 1,
    idranking_archive: null,
    title: 'Golden ears',
    ranking_start_date: '2026-03-01',
    ranking_end_date: '2026-03-31',
    start_date: null,
    end_date: null,
  };
  const page = { name: ROUTES.APP.RANKING.ARCHIVED, params: { type: 'member' as const } };
  await renderScreen(page, RankingArchived, {
    '/Rankings/getListV2': { response: { status: 'in_progress', list: [contest] } },
  });
  expect(await screen.findByText('31 March 2026')).toBeOnTheScreen();
});
