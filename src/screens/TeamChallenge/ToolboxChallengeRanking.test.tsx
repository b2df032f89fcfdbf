import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createProduct3 } from '@/database/dbOperation';
import { go } from '@/navigation/navigate';
import type { RawLaunchProduct } from '@/records/product';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxChallengeRanking from './ToolboxChallengeRanking';

const { RANKING } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;

const entry = (idachievement: number) => ({
  idachievement,
  title: '',
  description: '',
  picture: '',
  start_date: '2026-03-30',
  end_date: '2026-04-02',
  create_member: { idmember: 99, firstname: '', lastname: '' },
});

const member = { firstname: 'Ada', lastname: 'Byron', pos: 'Lyon', picture: null };

const detail = {
  settings: { filters_questions: 'on' },
  achievement_template: { title: 'One quiz', description: '' },
  ranking: [3, 1, 2].map((idmember, at) => ({
    idmember,
    // The last member has not played yet.
    ...(at < 2 ? { quizz_average: 8, quizz_time_sum: 1 } : { quizz_average: null }),
  })),
  members: [
    { ...member, idmember: 1, type: 'public', username: 'ada' },
    { ...member, idmember: 2, type: 'private', username: 'lovelace' },
  ],
};

it('lists the participants in the order of the server, private ones by user name', async () => {
  const params = { item: entry(1) };
  await renderScreen({ name: RANKING, params }, ToolboxChallengeRanking, {
    '/ChallengesTeam/get': { response: detail },
  });
  const seen = screen.getAllByText(/^(# \d|Ada Byron|lovelace)$/);
  expect(seen.map(({ children }) => children.join(''))).toEqual([
    '# 1',
    '# 2',
    'Ada Byron',
    '# 3',
    'lovelace',
  ]);
  expect(screen.getAllByText(/8.10$/)).toHaveLength(2);
  expect(screen.getByText(/\s0.10$/)).toBeOnTheScreen();
  expect(screen.getByText(/^30th/)).toBeOnTheScreen();
});

it('never shows the previous challenge if the next one does not load', async () => {
  const params = { item: entry(1) };
  await renderScreen({ name: RANKING, params }, ToolboxChallengeRanking, {
    '/ChallengesTeam/get': ({ idachievement }: Body) =>
      idachievement === 1 ? { response: detail } : refusal('No')(),
  });
  expect(screen.getByText('One quiz')).toBeOnTheScreen();
  await act(async () => go(RANKING, { item: entry(2) }));
  expect(screen.queryByText('One quiz')).toBeNull();
  expect(screen.getByText("This isn't available any more")).toBeOnTheScreen();
});

it('opens a stored lesson, even if its product ids are strings', async () => {
  await createProduct3([{ idproduct: 10 }] as RawLaunchProduct[]);
  const [lessons, filters] = [[{ idlesson: 1, title: 'Lamps', products: ['10'] }], 'on'];
  const settings = {
    filters_lessons: filters,
    filters_brands: filters,
    filters_categories_stores: filters,
  };
  const params = { item: entry(1) };
  const { opened } = await renderScreen({ name: RANKING, params }, ToolboxChallengeRanking, {
    '/ChallengesTeam/get': { response: { ...detail, settings, lessons } },
  });
  await userEvent.press(screen.getByRole('button', { name: /Lamps/ }));
  expect(opened()).toMatchObject({ params: { idlesson: 1, idproduct: 10 } });
});
