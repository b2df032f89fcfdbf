import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import LearningQuizShare from './LearningQuizShare';

const { SHARE } = ROUTES.APP.LEARNING.QUIZ;

const member = (idmember: number, firstname: string, already_share = 'no') => ({
  ...{ idmember, firstname, lastname: '', username: '', picture: null },
  ...{ idstore_pos: 1, store_pos: 'Lille', already_share },
});
/** The shop of Eve, who shares. */
const team = [member(1, 'Ada'), member(2, 'Bob'), member(3, 'Cleo', 'yes'), member(5, 'Eve')];
const company = [...team, member(4, 'Dan')];
const eve = { isAuthenticated: true, currentMember: { idmember: 5, idstore_pos: 1 } };

async function setUp(ending: unknown) {
  const answers: Record<string, unknown> = {
    '/Shares/search': ({ idstore_pos }: Body) => {
      const members = idstore_pos === 1 ? team : company;
      return { response: { members, total: members.length, offset: 0 } };
    },
    '/Shares/create': ending,
  };
  const held = { 'persist:root': JSON.stringify({ auth: { data: eve } }) };
  const drawn = await renderScreen(SHARE, LearningQuizShare, answers, held);
  await act(async () => go(SHARE, { idlesson: 9 }));
  await screen.findByText('Ada');
  const pick = (name: string) => userEvent.press(screen.getByText(name));
  const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
  const sent = () => drawn.requests.filter(({ route }) => route === '/Shares/create');
  return { answers, pick, press, sent };
}

const picked = () =>
  ['Ada', 'Bob', 'Cleo'].filter((name) =>
    screen.queryByRole('checkbox', { name: new RegExp(name), checked: true }),
  );

it('shares with all members of the shop who can still receive it', async () => {
  const { pick, press, sent } = await setUp(({ idmembers }: Body) => ({ response: { idmembers } }));
  await pick('Cleo');
  expect(picked()).toEqual([]);
  await pick('Ada');
  await pick('All members of my store');
  expect(picked()).toEqual(['Ada', 'Bob']);
  await press('Share this lesson with these 2 colleagues');
  expect(await screen.findByText('Sent!')).toBeOnTheScreen();
  expect(sent()).toMatchObject([{ body: { type: 'lesson', idlesson: 9, idmembers: [1, 2] } }]);
  // Colleagues who have received the lesson stay marked, and can't be picked again.
  await pick('All members of my store');
  expect(screen.queryByRole('button', { name: /^Share this/ })).toBeNull();
});

it('keeps the selection if the connection fails, and clears it after a refusal', async () => {
  const { answers, pick, press, sent } = await setUp(() => Promise.reject(new Error()));
  await pick('Bob');
  const button = 'Share this lesson with this colleague';
  await press(button);
  expect(await screen.findByText("Oops, there's an error with the sharing")).toBeOnTheScreen();
  expect(picked()).toEqual(['Bob']);
  for (const _ of ['on', 'off']) await pick('Ada');
  expect(screen.queryByText("Oops, there's an error with the sharing")).toBeNull();

  answers['/Shares/create'] = refusal('KO-ANYTHING-NEW');
  await press(button);
  expect(await screen.findByText("Oops, there's an error with the sharing")).toBeOnTheScreen();
  await pick('Bob');
  await press('try again');

  answers['/Shares/create'] = refusal('KO-FOUND-MEMBERS');
  await pick('Bob');
  await press(button);
  const words = 'Oops, a member is not eligible for sharing';
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(picked()).toEqual([]);
  await pick('Bob');
  await press('try again');
  expect(screen.queryByText(words)).toBeNull();
  expect(picked()).toEqual([]);
  expect(sent()).toHaveLength(3);
});

it('keeps the members picked while the last sharing was pending', async () => {
  const { promise, resolve } = Promise.withResolvers<object>();
  const { pick, press, sent } = await setUp(() => promise);
  await pick('Ada');
  await press('Share this lesson with this colleague');
  await pick('Bob');
  await act(async () => resolve({ response: { idmembers: [1] } }));
  await press('Share this lesson with this colleague');
  expect(sent().map(({ body }) => body.idmembers)).toEqual([[1], [2]]);
});
