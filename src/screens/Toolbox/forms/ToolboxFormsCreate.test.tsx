import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxFormsCreate from './ToolboxFormsCreate';

const { FORMS, FORMSCREATE } = ROUTES.APP.TOOLBOX;

const member = (idmember: number) => ({ idmember, firstname: `Member ${idmember}`, username: '' });

/**
 * A company of 1,200 members, three of them in the member's own shop, including the member.
 * Offline, only the first page of members has loaded.
 */
async function setUp(isOnline = true) {
  const all = Array.from({ length: 1200 }, (_, at) => member(at + 1));
  const drawn = await renderScreen(FORMSCREATE, ToolboxFormsCreate, {
    '/Pos/getV2': { response: { pos: {}, stats: {}, members: all.slice(0, 3) } },
    '/Members/getList': ({ offset = 0, limit = 10 }: Body) => {
      if (offset && !isOnline) throw new Error('The connection is gone');
      const members = all.slice(Number(offset), Number(offset) + Number(limit));
      return { response: { total: 1200, members } };
    },
    // Some servers refuse the list, but accept forms.
    '/Forms/getList': refusal('None'),
    '/Forms/create': {},
  });
  const { store, requests } = drawn;
  await act(
    async () => void (await store.dispatch(actions.auth.getCurrentPos({ idstore_pos: 1 }))),
  );
  return { requests, sent: () => requests.find(({ route }) => route === '/Forms/create')?.body };
}

const tick = (name: string | RegExp) => userEvent.press(screen.getByRole('checkbox', { name }));

it('sends a form only to the members picked, even after a visit to another page', async () => {
  const { sent } = await setUp();
  await userEvent.press(screen.getByRole('tab', { name: 'My store' }));
  await fireEvent.changeText(screen.getByLabelText("Enter the form's name"), 'Lunch');
  await tick('Member 2');
  await act(async () => go(FORMS));
  await act(async () => back());
  expect(screen.getByRole('checkbox', { name: 'Member 2' })).toBeChecked();

  await tick(/All members/);
  await tick('Member 3');
  await userEvent.press(screen.getByRole('tab', { name: 'All stores' }));
  // This member is on the second page.
  await fireEvent.changeText(screen.getByLabelText('Select participants'), 'member 118');
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Member 118' }));
  await userEvent.press(screen.getByRole('button', { name: 'Create the form' }));
  expect(sent()).toMatchObject({ name: 'Lunch', idmember: [2, 1, 118] });
  expect(await screen.findByText('Your form has been created')).toBeOnTheScreen();
});

it('deselecting the own shop keeps other members selected', async () => {
  const { sent } = await setUp();
  await userEvent.press(screen.getByRole('tab', { name: 'All stores' }));
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Member 5' }));
  await tick(/All members/);
  await tick(/All members/);
  await userEvent.press(screen.getByRole('button', { name: 'Create the form' }));
  expect(sent()).toMatchObject({ idmember: [5] });
});

it.each([
  ['a search loads large pages until it finds the name', true, 1, 3],
  ['a search requests a failed page only once', false, 0, 2],
])('%s', async (_what, isOnline, found, asked) => {
  const { requests } = await setUp(isOnline);
  await userEvent.press(screen.getByRole('tab', { name: 'All stores' }));
  await screen.findByRole('checkbox', { name: 'Member 5' });
  await fireEvent.changeText(screen.getByLabelText('Select participants'), 'member 1150');
  const pages = () => requests.filter(({ route }) => route === '/Members/getList');
  await waitFor(() => expect(pages()).toHaveLength(asked));
  await act(async () => {});
  expect(screen.queryAllByRole('checkbox', { name: 'Member 1150' })).toHaveLength(found);
  expect(pages()).toHaveLength(asked);
});

it('never sends a form twice to the same member after a lost answer', async () => {
  const forms: object[] = [];
  const { store, requests } = await renderScreen(FORMSCREATE, ToolboxFormsCreate, {
    '/Forms/getList': () => ({ response: { total: forms.length, forms } }),
    '/Forms/create'({ name, url }: Body) {
      // The second request doesn't reach the server.
      if (sent().length !== 2) forms.unshift({ idform: sent().length, name, url });
      if (sent().length < 4) throw new Error('The connection is gone');
      return {};
    },
  });
  const sent = () => requests.filter(({ route }) => route === '/Forms/create');
  // Phone keyboards add a space after a suggested word.
  const handOn = (...idmember: number[]) =>
    act(async () => {
      await store.dispatch(actions.form.create({ name: 'Lunch ', url: 'lunch.example', idmember }));
    });
  await handOn(3);
  await handOn(2);
  await handOn(2);
  await handOn(2);
  expect(sent().map(({ body }) => body.idmember)).toEqual([[3], [2], [2]]);
});
