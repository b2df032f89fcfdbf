import { act, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { showDialog } from '@/components/common/showDialog';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import ProfileManageAdd from './ProfileManageAdd';
import ProfileManageRemove from './ProfileManageRemove';

jest.mock('@/components/common/showDialog', () => ({
  ...jest.requireActual('@/components/common/showDialog'),
  showDialog: jest.fn(),
}));

const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

it('keeps a request that was refused, and sends it again', async () => {
  let isRefused = true;
  const { requests } = await renderScreen(ROUTES.APP.PROFILE.ADD, ProfileManageAdd, {
    '/Contact/addMember': () => (isRefused ? refusal('KO-BUSY')() : {}),
  });
  await userEvent.type(screen.getByLabelText("New member's email or user ID"), 'V10299');
  expect(screen.getByRole('button', { name: 'Send your request' })).toBeDisabled();
  await userEvent.type(screen.getByLabelText('Explain the reason for your request'), ' ');
  await press('Send your request');
  isRefused = false;
  await press('Error ... try again');
  screen.getByRole('button', { name: 'Success! Go back' });
  const sent = requests.filter(({ route }) => route === '/Contact/addMember');
  expect(sent.map(({ body }) => [body.login, body.message])).toEqual([
    ['V10299', ' '],
    ['V10299', ' '],
  ]);
  // A change to the form allows another request.
  await userEvent.type(screen.getByLabelText("New member's email or user ID"), '8');
  screen.getByRole('button', { name: 'Send your request' });
});

it.each([
  ['Sent!', {}],
  ['Oops, something went wrong', refusal('KO-BUSY')],
])('shows "%s" even if the page was closed before the answer', async (text, answer) => {
  const { promise, resolve } = Promise.withResolvers<void>();
  const { rerender } = await renderScreen(ROUTES.APP.PROFILE.ADD, ProfileManageAdd, {
    '/Contact/addMember': async () => {
      await promise;
      return typeof answer === 'function' ? answer() : answer;
    },
  });
  await userEvent.type(screen.getByLabelText("New member's email or user ID"), 'V10299');
  await userEvent.type(screen.getByLabelText('Explain the reason for your request'), 'New');
  await press('Send your request');
  await rerender(<View />);
  await act(async () => resolve());
  const title = 'Add or delete a team member';
  expect(showDialog).toHaveBeenLastCalledWith(expect.objectContaining({ title, text }));
});

it('sends the chosen colleague, even if a search hides them', async () => {
  const people = [
    { idmember: 1, firstname: 'Anaïs' },
    { idmember: 2, firstname: 'Tom' },
  ];
  const { requests, store } = await renderScreen(ROUTES.APP.PROFILE.REMOVE, ProfileManageRemove, {
    ...twoCompanies,
    '/Pos/getV2': { response: { pos: {}, stats: {}, members: people } },
    '/Contact/deleteMember': {},
  });
  await act(
    async () => void (await store.dispatch(actions.auth.login({ email: '1', password: 'secret' }))),
  );
  await press('Anaïs', 'checkbox');
  await press('Tom', 'checkbox');
  await userEvent.type(screen.getByLabelText('Find a user'), 'anais');
  expect(screen.queryByRole('checkbox', { name: 'Tom' })).toBeNull();
  await userEvent.type(screen.getByLabelText('Explain the reason for your request'), 'Moved');
  await press('Send your request');
  expect(requests.at(-1)).toMatchObject({
    route: '/Contact/deleteMember',
    body: { idmember: 2, message: 'Moved' },
  });
});
