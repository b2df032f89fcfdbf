import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { push } from '@/navigation/navigate';
import type { Stored } from '@/platform/storage';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import ToolboxBrivo from './ToolboxBrivo';

const { BRIVO, HOME } = ROUTES.APP.TOOLBOX;

const reply = (words: string) =>
  `event: idsession\ndata: {"idsession":"s1"}\n\nevent: final_response\ndata: ${words}\n\n`;
const HELLO = reply('"Hello yourself"');

function signedIn(idmember: number): Partial<Stored> {
  const currentMember = {
    idmember,
    firstname: `Member ${idmember}`,
    authentification_token: `token-${idmember}`,
  };
  return {
    'persist:root': JSON.stringify({ auth: { data: { isAuthenticated: true, currentMember } } }),
  };
}

/** Opens the page as this member. `held`: data already on the device. */
async function open(idmember: number, answer: unknown = HELLO, held: Partial<Stored> = {}) {
  const answers = { ...twoCompanies, '/Chatbot/prompt': answer };
  const drawn = await renderScreen(BRIVO, ToolboxBrivo, answers, {
    ...held,
    ...signedIn(idmember),
  });
  const asked = () => drawn.requests.filter(({ route }) => route === '/Chatbot/prompt');
  return { ...drawn, answers, asked, talk: () => drawn.storage.held.myDataKeyChatbot };
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function ask(question: string) {
  await fireEvent.changeText(screen.getByLabelText('Type a message...'), question);
  await press('Send');
}

const greeting = (idmember: number) => ({
  from: 'chatbot',
  response: `Hi Member ${idmember}, I'm Brivo! What can I do for you?`,
});
const said = [
  { from: 'me', response: 'Hello' },
  { from: 'chatbot', response: 'Hello yourself' },
];

it('keeps a conversation after a restart, but hides it from other members', async () => {
  const first = await open(1);
  await ask('   ');
  await ask('Hello');
  expect(screen.getByText('Hello yourself')).toBeOnTheScreen();
  await ask('And again');
  expect(first.asked().map(({ body }) => body)).toEqual([
    { authentification_token: 'token-1', prompt: 'Hello', idsession: '' },
    { authentification_token: 'token-1', prompt: 'And again', idsession: 's1' },
  ]);
  await first.unmount();

  const restarted = await open(1, HELLO, first.storage.held);
  expect(screen.getByText('And again')).toBeOnTheScreen();
  await restarted.unmount();

  const next = await open(2, HELLO, first.storage.held);
  expect(screen.getByText(greeting(2).response)).toBeOnTheScreen();
  expect(screen.queryByText('Hello')).toBeNull();
  await ask('Hello');
  expect(next.talk()).toEqual([greeting(2), ...said]);
  await next.unmount();

  await open(1, HELLO, next.storage.held);
  expect(screen.queryByText('Hello')).toBeNull();
});

it('keeps a conversation of an older release for the member who was signed in', async () => {
  const held = { ...signedIn(1), myDataKeyChatbot: said };
  const drawn = await renderScreen(HOME, () => null, {}, held);
  await act(() => drawn.store.dispatch(actions.auth.logout()));
  await drawn.unmount();
  const next = await open(2, HELLO, drawn.storage.held);
  expect(screen.queryByText('Hello')).toBeNull();
  await next.unmount();
  await open(1, HELLO, drawn.storage.held);
  expect(screen.getByText('Hello')).toBeOnTheScreen();
});

it.each([
  ['a refusal', refusal('KO-BUSY'), /something went wrong/],
  ['a failing server', refusal('What is "Hello"?', 'KO-SERVER'), /our server has a problem/],
  ['an answer that was cut', reply('"Hello your'), /our server has a problem/],
  ['no answer', () => Promise.reject(new Error('Network request failed')), /internet connection/],
])('after %s, shows an error, saves nothing, and can retry', async (_what, answer, text) => {
  const { answers, talk, store } = await open(1, answer);
  await ask('Hello');
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(talk()).toBeUndefined();
  // Errors are reported, so they must not contain the member's question.
  expect(JSON.stringify(store.getState().members.errors)).not.toContain('Hello');

  answers['/Chatbot/prompt'] = HELLO;
  await press('Try again');
  expect(screen.queryByText(text)).toBeNull();
  expect(talk()).toEqual([greeting(1), ...said]);
});

it('keeps unanswered questions after a restart', async () => {
  const first = await open(1, refusal('KO-BUSY'));
  await ask('Hello');
  await ask('Anybody?');
  await first.unmount();
  await open(1, HELLO, first.storage.held);
  expect(screen.getByText('Hello')).toBeOnTheScreen();
});

it.each([
  ['a new conversation', () => press('New conversation'), [greeting(1)]],
  ['the page was opened again', () => act(() => push(BRIVO)), [greeting(1), ...said]],
  ['a log-out', undefined, undefined],
  ['the page was closed', 'unmount', [greeting(1), ...said]],
] as const)('a late answer stays in its conversation: after %s', async (_what, leave, left) => {
  const late = Promise.withResolvers<string>();
  const { store, unmount, talk } = await open(1, () => late.promise);
  await ask('Hello');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  if (leave === 'unmount') await unmount();
  else if (leave) await leave();
  else await act(() => store.dispatch(actions.auth.logout()));
  await act(async () => late.resolve(HELLO));
  expect(talk()).toEqual(left);
});
