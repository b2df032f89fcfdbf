import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { BATTLE_MODES } from '@/constants/enums';
import { ROUTES, type RouteName } from '@/constants/routes';
import { back, replace } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { battleGenerator, openBattleGenerator, type RawBattle } from '@/records/battle';
import { opponentChoices } from '@/records/opponentChoice';
import type { RawSettings } from '@/records/settings/raw';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { pause } from '@/testing/pause';
import { renderScreen } from '@/testing/renderScreen';
import BattleList from './BattleList';
import BattleOpponentsSearch from './BattleOpponentsSearch';
import BattleQuiz from './BattleQuiz';
import BattleRequest from './BattleRequest';
import BattleSelected from './BattleSelected';
import BattleSelectedOpponent from './BattleSelectedOpponent';

const { HOME, SEARCH, CHALLENGE, QUIZ, REQUEST, SELECTED } = ROUTES.APP.BATTLES;

const person = (idmember: number, firstname: string) => ({
  idmember,
  firstname,
  lastname: 'X',
  type: 'public',
  battle: 'yes',
  battle_ready: 'no',
});
const [me, ada, ben] = [person(1, 'Me'), person(2, 'Ada'), person(3, 'Ben')];
const harbour = { idstore_pos: 70, pos: 'Harbour', status: 'on', visible: 'on', battle: 'yes' };
const candidates = (...opponents: object[]) => ({ response: { opponents } }) as never;

const question = {
  idquestion: 5,
  type: 'BINARY',
  question: 'Is it so?',
  answers: [
    { idanswer: 51, answer: 'Yes' },
    { idanswer: 52, answer: 'No' },
  ],
  correction: { answers: [51] },
};

/** A battle against Ada that member 1 hasn't played yet. */
function answerWith(changes: object = {}) {
  const battle = {
    idbattle: 9,
    idmember: 2,
    type: 'member',
    status: 'waiting',
    expired: '2099-01-01 00:00:00',
    questions: 1,
    members: [ada],
    poss: [],
    podium_members: [],
    ...changes,
  } as unknown as RawBattle;
  return { response: { battle, questions: [question as never], member: me as never } };
}
const battleWith = (changes?: object) => battleGenerator(answerWith(changes).response.battle);

/** Just enough lessons to battle: one without a medal counts too. */
const lessons = ['NONE', 'GOLD', 'BRONZE'].map((medal, idlesson) => ({ idlesson, medal }));

/** Opens the page as member 1 of a company with these settings. */
async function show<Name extends RouteName>(
  name: Name,
  Page: ComponentType,
  params: ParamsOf<Name>,
  answers: Record<string, unknown> = {},
  settings: RawSettings = {},
) {
  const drawn = await renderScreen({ name, params }, Page, {
    '/Members/loginV2': { response: { member: me, first_login: false } },
    '/Home/launchV2': {
      member_key_points: {},
      response: { timestamp: 1, member: { lessons }, settings },
    },
    ...answers,
  });
  await act(async () => {
    await drawn.store.dispatch(actions.auth.login({ email: 'me', password: 'x', idstore: 1 }));
    await drawn.store.dispatch(actions.auth.launch());
  });
  const sent = (route: string) =>
    drawn.requests.filter((request) => request.route === route).map(({ body }) => body);
  return { ...drawn, sent };
}

const press = async (name: string | RegExp, role = 'button') =>
  userEvent.press(await screen.findByRole(role, { name }));

it.each([
  ['is open', 'waiting', QUIZ, 1],
  ['was played on another phone', 'won', SELECTED, 0],
  ['has expired', 'no_play', SELECTED, 0],
])('a request that %s opens its questions or its result', async (_how, status, page, kept) => {
  const params = { battle: battleWith() };
  const { opened, store } = await show(REQUEST, BattleRequest, params, {
    '/Battles/getV2': answerWith({ status }),
  });
  // Answers of an earlier try, which haven't reached the server.
  await act(() => store.dispatch(actions.battle.keepAnswers({ idbattle: 9, answers: {} })));
  await press('Send a battle !');
  expect(opened()?.name).toBe(page);
  expect(store.getState().battle.data.unsent).toHaveLength(kept);
});

it.each([
  [2, 'Ada X challenged you!', 'Send a battle !'],
  [1, 'Challenge Ada X', "Let's go!"],
])('an unplayed battle says who started it: member %s', async (idmember, words, button) => {
  await show(REQUEST, BattleRequest, { battle: battleWith({ idmember }) });
  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
});

it('answers stay on the device until the server confirms them, and count only once', async () => {
  const submissions = [() => Promise.reject(new Error('No answer')), refusal('KO-BATTLE-PLAYED')];
  const { opened, sent, store } = await show(QUIZ, BattleQuiz, openBattleGenerator(answerWith()), {
    '/Battles/submit': () => submissions.shift()?.(),
    '/Battles/getV2': answerWith({ status: 'won' }),
  });
  const kept = () => store.getState().battle.data.unsent;
  const another = { idbattle: 8, answers: { 4: [41] } };
  await act(() => store.dispatch(actions.battle.keepAnswers(another)));
  await press('No', 'radio');
  await pause();
  await press('Validate your answer');
  await pause();
  await press('Validate the quiz');
  expect(await screen.findByText(/Your answers are kept/)).toBeOnTheScreen();
  expect(kept()).toEqual([another, { idbattle: 9, answers: { 5: [52] } }]);
  await press('Try again');
  expect(opened()).toMatchObject({ name: SELECTED, params: { battle: { status: 'won' } } });
  expect(sent('/Battles/submit')).toHaveLength(2);
  expect(kept()).toEqual([another]);
});

it.each([
  ['can be sent again', 5, 1],
  ['must be given again if the questions have changed', 4, 0],
])('unsent answers %s', async (_what, idquestion, solutions) => {
  const open = openBattleGenerator(answerWith());
  const { store } = await show(QUIZ, BattleQuiz, open);
  const answers = { [idquestion]: [52] };
  await act(() => store.dispatch(actions.battle.keepAnswers({ idbattle: 9, answers })));
  await act(async () => replace(QUIZ, open));
  expect(screen.queryAllByText('Wrong answer')).toHaveLength(solutions);
});

it.each(['CAROUSEL', 'CONNECT'])('shows answers that only have a picture: %s', async (type) => {
  const pictures = question.answers.map((answer) => ({ ...answer, answer: '', picture: 'a.png' }));
  const asked = { ...question, type, answers: pictures } as never;
  const { response } = answerWith();
  const open = openBattleGenerator({ response: { ...response, questions: [asked] } });
  await show(QUIZ, BattleQuiz, open);
  await press('2', 'checkbox');
  expect(screen.getByRole('button', { name: 'Validate your answer' })).toBeOnTheScreen();
});

it('a battle does not count as played if its answers were refused', async () => {
  const submissions = [refusal('KO'), () => answerWith({ status: 'won' })];
  const { opened } = await show(QUIZ, BattleQuiz, openBattleGenerator(answerWith()), {
    '/Battles/submit': () => submissions.shift()?.(),
    '/Battles/getV2': answerWith(),
  });
  await press('No', 'radio');
  await pause();
  await press('Validate your answer');
  await pause();
  await press('Validate the quiz');
  expect(await screen.findByText(/Your answers are kept/)).toBeOnTheScreen();
  expect(opened()?.name).toBe(QUIZ);
  await press('Try again');
  expect(opened()?.name).toBe(SELECTED);
});

it.each([
  ['KO-DAILY-LIMIT-BATTLE-POS', { battles_pos_limit_daily: '4' }, /more than 4 team battles/],
  ['KO-DAILY-LIMIT-BATTLE-POS', {}, 'You have reached your daily battle limit'],
  ['KO-DAILY-LIMIT-BATTLE-VERSUS', {}, 'Max number of duels created for today'],
  ['KO-SOMETHING-NEW', {}, 'Oops, something went wrong'],
])('says why a battle was refused: %s %j', async (message, settings, words) => {
  const opponents = opponentChoices(candidates(harbour));
  const params = { mode: BATTLE_MODES.SHOP, type: 'selected', opponents } as const;
  const answers = { '/Battles/create': refusal(message) };
  await show(CHALLENGE, BattleSelectedOpponent, params, answers, settings);
  await press('Send a battle !');
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Go back' })).toBeOnTheScreen();
});

it.each([
  ['a colleague', {}, 'Ada', { opponents: [2], type: 'member' }],
  ['a shop', { type: 'pos', poss: [harbour] }, 'Harbour', { opponents: [70], type: 'pos' }],
  ['several opponents', { members: [ada, ben] }, undefined, undefined],
  ['an anonymous colleague', { members: [{ ...ada, type: 'anonymous' }] }, undefined, undefined],
  ['a colleague who has not played yet', { status: 'finish' }, undefined, undefined],
])('offers a rematch only where possible: against %s', async (_whom, changes, name, body) => {
  const params = { battle: battleWith({ status: 'lost', ...changes }) };
  const answers = { '/Battles/create': answerWith() };
  const { opened, sent } = await show(SELECTED, BattleSelected, params, answers);
  if (!name) {
    const hidden = { includeHiddenElements: true, name: /Send another/ };
    expect(screen.queryByRole('button', hidden)).toBeNull();
    return;
  }
  await press(`Send another battle to ${name}`);
  expect(sent('/Battles/create')).toEqual([expect.objectContaining(body)]);
  expect(opened()?.name).toBe(QUIZ);
});

it.each([
  [BATTLE_MODES.SOLO, [{ id: 2 }]],
  [BATTLE_MODES.MULTIPLE, [{ id: 2 }, { id: 3 }]],
])('draws as many random opponents as a "%s" battle takes', async (mode, opponents) => {
  const drawn = candidates(ada, ben);
  const answers = { '/Battles/build': drawn, '/Battles/randomOpponents': drawn };
  const { opened } = await show(SEARCH, BattleOpponentsSearch, { mode }, answers);
  await press('Random opponent');
  expect(opened()?.params).toMatchObject({ opponents, type: 'random' });
});

it('opponents can be chosen without waiting for the server', async () => {
  const late = new Promise(() => {});
  const lists = [candidates(ada, ben), late, late];
  const { opened } = await show(
    SEARCH,
    BattleOpponentsSearch,
    { mode: BATTLE_MODES.MULTIPLE },
    { '/Battles/build': () => lists.shift() },
  );
  await press(/Ada/, 'checkbox');
  await press(/Ben/, 'checkbox');
  await press('Choose these 2 opponents');
  expect(opened()?.params).toMatchObject({ opponents: [{ id: 2 }, { id: 3 }], type: 'selected' });
});

it('returning from a battle with several opponents clears the selection', async () => {
  const { sent } = await show(
    SEARCH,
    BattleOpponentsSearch,
    { mode: BATTLE_MODES.MULTIPLE },
    { '/Battles/build': candidates(ada, ben) },
  );
  await press(/Ada/, 'checkbox');
  await press('Choose this 1 opponent');
  await act(async () => back());
  expect(screen.getByRole('checkbox', { name: /Ada/ })).not.toBeChecked();
  expect(sent('/Battles/build').at(-1)).toMatchObject({ opponents: [] });
});

const searchField = () => screen.getByPlaceholderText('Enter a name or city');

it.each([
  ['a search result has been chosen', () => press(/Ada/, 'checkbox'), [2]],
  ['the search has been cleared', () => userEvent.clear(searchField()), []],
])('lists all opponents again once %s', async (_what, act, opponents) => {
  const { sent } = await show(
    SEARCH,
    BattleOpponentsSearch,
    { mode: BATTLE_MODES.MULTIPLE },
    {
      '/Battles/build': ({ search }: Record<string, unknown>) =>
        search ? candidates(ada) : candidates(ada, ben),
    },
  );
  await screen.findByText('Ben X');
  await userEvent.type(searchField(), 'Ada');
  await waitFor(() => expect(screen.queryByText('Ben X')).toBeNull());
  await act();
  expect(await screen.findByText('Ben X')).toBeOnTheScreen();
  expect(sent('/Battles/build').at(-1)).toMatchObject({ opponents });
  expect(screen.queryAllByRole('checkbox', { name: /Ada/, checked: true })).toHaveLength(
    opponents.length,
  );
});

it('loads the next page if the first has no played battles', async () => {
  const rows = (...battles: object[]) => ({ response: { battles, member: me, total: 2 } });
  const { battle } = answerWith().response;
  const played = { ...battle, idbattle: 8, status: 'won', members: [ben] };
  await show(HOME, BattleList, undefined, {
    '/Battles/getListV2': ({ type, offset }: Record<string, unknown>) =>
      type === 'all' ? [rows(battle), rows(played)][Number(offset ?? 0)] : rows(),
  });
  expect(await screen.findByText('Ben X')).toBeOnTheScreen();
  expect(screen.queryByText('Ada X')).toBeNull();
});
