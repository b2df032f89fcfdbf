import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxChallenge from './ToolboxChallenge';
import ToolboxChallengeCreate from './ToolboxChallengeCreate';

const { HOME, CREATE, DETAILS } = ROUTES.APP.TOOLBOX.CHALLENGE;

const on = { filters_lessons: 'on', filters_brands: 'on', filters_categories_stores: 'on' };

const build = {
  achievements: [{ idachievement: 1, title: 'Learn together' }],
  settings: on,
  categories_stores: [{ idcategory_store: 24, category: 'Phones', lessons: 2 }],
  brands: [{ idbrand: 7, brand: 'Pixaro', lessons: 2 }],
  lessons: [
    {
      idlesson: 12,
      title: 'Pixaro One',
      brand: 'Pixaro',
      members_completed: 1,
      members_available: 2,
    },
  ],
  members: [{ idmember: 3, firstname: 'Ada', lastname: 'Lee', username: 'ada' }],
};

it('creates a challenge in six steps, with all choices visible', async () => {
  const { requests } = await renderScreen(CREATE, ToolboxChallengeCreate, {
    '/ChallengesTeam/build': { response: build },
    '/ChallengesTeam/create': { response: {} },
  });
  const user = userEvent.setup();
  const next = (name: RegExp) => user.press(screen.getByRole('button', { name }));

  await user.press(await screen.findByRole('radio', { name: /Learn together/ }));
  await next(/Define the scope/);
  await user.press(await screen.findByRole('checkbox', { name: /Phones/ }));
  await user.press(await screen.findByRole('checkbox', { name: /Pixaro One/ }));
  await next(/Define the duration/);
  await next(/Give a title/);
  expect(screen.getByText('5 days')).toBeOnTheScreen();
  await user.type(screen.getByLabelText('Title'), 'Who knows phones?');
  await next(/Send to your team/);
  await user.press(await screen.findByRole('checkbox', { name: /Ada/ }));
  await next(/Specify your challenge/);
  for (const chosen of ['Learn together', 'Pixaro One', 'Who knows phones?', 'Ada Lee']) {
    expect(screen.getByText(chosen)).toBeOnTheScreen();
  }
  await next(/Validate your challenge/);

  expect(await screen.findByText('Your challenge has been launched')).toBeOnTheScreen();
  expect(requests.at(-1)).toMatchObject({
    route: '/ChallengesTeam/create',
    body: {
      idachievement: 1,
      idcategory_store: [24],
      idlesson: [12],
      idmember: [3],
      title: 'Who knows phones?',
      duration: 5,
    },
  });
});

it('lists the latest challenge first, finished ones on their own tab, and opens one', async () => {
  const entry = (id: number, completed: string) => ({
    idachievement: id,
    title: `Challenge ${id}`,
    description: '',
    completed,
  });
  const { opened } = await renderScreen(HOME, ToolboxChallenge, {
    '/ChallengesTeam/getList': {
      response: { achievements: [entry(1, 'yes'), entry(2, 'no'), entry(3, 'yes')] },
    },
    '/ChallengesTeam/get': { response: { achievement_template: { title: 'Learn together' } } },
  });
  const user = userEvent.setup();
  const shown = () => screen.getAllByText(/^Challenge \d$/).map(({ props }) => props.children);
  await screen.findByText('Challenge 2');
  expect(shown()).toEqual(['Challenge 2']);
  await user.press(screen.getByRole('tab', { name: 'Past (2)' }));
  expect(shown()).toEqual(['Challenge 3', 'Challenge 1']);
  await user.press(screen.getByText('Challenge 3'));
  await act(async () => {});
  expect(opened()).toMatchObject({ name: DETAILS, params: { item: { idachievement: 3 } } });
});
