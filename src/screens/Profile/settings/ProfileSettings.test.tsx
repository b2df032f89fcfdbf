import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import ProfileSettings from './ProfileSettings';

const asked = '2027-01-04 09:30:00';

/** Opens member 1's settings. Changes to `member` appear in the server's next answers. */
async function setUp(answers: Record<string, unknown> = {}) {
  const member: Record<string, unknown> = {
    username: 'anna',
    email: 'anna@shop.example',
    type: 'public',
    newsletters: 'off',
    request_delete: null,
    request_delete_expired: null,
    member_delete: null,
  };
  const drawn = await renderScreen(ROUTES.APP.PROFILE.SETTINGS, ProfileSettings, {
    ...twoCompanies,
    '/Member/profile': (body: Body) => {
      const profile = twoCompanies['/Member/profile'](body);
      return { response: { member: { ...profile.response.member, ...member } } };
    },
    '/Member/updateV2': { response: { member: {} } },
    ...answers,
  });
  const { requests, store, opened } = drawn;
  await act(async () => {
    await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
    await store.dispatch(actions.auth.login({ email: '1', password: 'secret' }));
    await store.dispatch(actions.auth.getProfile({ idmember: 1 }));
  });
  const sent = (route: string) =>
    requests.filter((request) => request.route === route).map(({ body }) => body);
  return { member, sent, opened, store };
}

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) =>
  userEvent.type(screen.getByLabelText(label), text, { submitEditing: false });

async function closeAndSave() {
  await press('Close');
  screen.getByText('Your changes are not saved yet');
  const [save] = screen.getAllByRole('button', { name: 'Save the changes' }).slice(-1);
  await userEvent.press(save as never);
}

it('sends the changes with the saved values, but no emptied password', async () => {
  const { sent, opened } = await setUp();
  await type('Your password', 'short');
  await press('Save the changes');
  screen.getByText('Your password must be at least 6 characters long');
  expect(sent('/Member/updateV2')).toEqual([]);

  await userEvent.clear(screen.getByLabelText('Your password'));
  await userEvent.clear(screen.getByLabelText('Your username'));
  await type('Your first name', ' B');
  await press('Save the changes');
  expect(sent('/Member/updateV2')).toMatchObject([
    { firstname: 'Member 1 B', username: 'anna', email: 'anna@shop.example', type: 'public' },
  ]);
  expect(sent('/Member/updateV2')[0]).toMatchObject({ password: undefined, picture: null });

  screen.getByRole('button', { name: 'Success! Go back' });
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await press('Save the changes');
  expect(sent('/Member/updateV2')[1]).toMatchObject({ type: 'private' });
  // Other pages still show the old data: the loader brings the new.
  await press('Success! Go back');
  expect(opened()?.name).toBe(ROUTES.APP.LOADING_LANG);
});

it('keeps what has changed on another device meanwhile', async () => {
  const { member, sent, store } = await setUp();
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  member.email = 'anna@home.example';
  await press('Save the changes');
  expect(sent('/Member/updateV2')).toMatchObject([{ email: member.email, type: 'private' }]);
  // After an ended session, the log-in is filled in with this address.
  expect(store.getState().auth.data.currentMember?.email).toBe(member.email);
});

it('takes back a change that was saved although its answer got lost', async () => {
  let isLost = true;
  const { member } = await setUp({
    '/Member/updateV2': ({ type }: Body) => {
      member.type = type;
      if (isLost) throw new Error('The connection is gone');
      return { response: { member: {} } };
    },
  });
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await press('Save the changes');
  isLost = false;
  await userEvent.press(screen.getByRole('radio', { name: 'Public' }));
  await press('Save the changes');
  expect(member.type).toBe('public');
});

it('saves an account whose username came as a number', async () => {
  const { member, sent, store } = await setUp();
  member.username = 4512;
  await act(() => store.dispatch(actions.auth.getProfile({ idmember: 1 })));
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await press('Save the changes');
  expect(sent('/Member/updateV2')).toMatchObject([{ username: '4512', type: 'private' }]);
});

it('sends the saved language only if the member picks it', async () => {
  const { sent } = await setUp({
    '/Home/launchV2': (body: Body) => {
      const { response, ...launch } = twoCompanies['/Home/launchV2'](body);
      const profile = { ...response.member.profile, language: 'en' };
      const member = { ...response.member, profile };
      const settings = { auth_language_switch: 'yes' };
      const languages = [{ name: 'English', locale: 'en' }];
      return { ...launch, response: { ...response, member, settings, languages } };
    },
  });
  await press('Save the changes');
  await press(/^Select a language/);
  await userEvent.press(screen.getByRole('radio', { name: 'English' }));
  await press('Save the changes');
  expect(sent('/Member/updateV2').map((body) => body.locale)).toEqual([undefined, 'en']);
});

it('asks about unsaved changes, but not once they are saved', async () => {
  const { sent } = await setUp();
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await closeAndSave();
  expect(sent('/Member/updateV2')).toMatchObject([{ type: 'private' }]);
  await press('Close');
  expect(screen.queryByText('Your changes are not saved yet')).toBeNull();
});

it('is read-only while saving, and can be closed without a question', async () => {
  const { promise, resolve } = Promise.withResolvers<object>();
  await setUp({ '/Member/updateV2': () => promise });
  const choosePrivate = () => userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await type('Your first name', ' B');
  await press('Save the changes');
  await type('Your first name', 'C');
  await choosePrivate();
  expect(screen.getByLabelText('Your first name')).toHaveProp('value', 'Member 1 B');
  expect(screen.getByRole('radio', { name: 'Private' })).not.toBeChecked();
  await press('Close');
  expect(screen.queryByText('Your changes are not saved yet')).toBeNull();

  await act(async () => resolve({ response: { member: {} } }));
  await choosePrivate();
  expect(screen.getByRole('radio', { name: 'Private' })).toBeChecked();
});

it('keeps all fields after a refusal, and shows which name is taken', async () => {
  await setUp({
    '/Member/updateV2': refusal('KO-USERNAME-TAKEN'),
    '/Members/checkUsername': refusal('KO'),
    '/Members/checkEmail': refusal('KO'),
  });
  // Retyping the same address doesn't count as a change.
  await userEvent.clear(screen.getByLabelText('Your email address'));
  await type('Your email address', 'anna@shop.example');
  await type('Your username', '.b');
  await press('Save the changes');
  screen.getByRole('button', { name: 'Error... try again' });
  screen.getByText('This username is already taken');
  expect(screen.queryByText(/^This email address/)).toBeNull();
  expect(screen.getByLabelText('Your username')).toHaveProp('value', 'anna.b');
});

it('a double tap requests no deletion, and a lost answer does not undo one', async () => {
  const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 600)));
  const { member, sent } = await setUp({
    '/Member/deleteRequest': () => {
      Object.assign(member, { request_delete: asked, request_delete_expired: asked });
      throw new Error('The connection is gone');
    },
  });
  await press('I want to delete my account');
  await press('Yes?');
  expect(sent('/Member/deleteRequest')).toHaveLength(0);
  await pause();
  await press('Yes?');
  await screen.findByText('Deleting in progress');
  expect(sent('/Member/deleteRequest')).toHaveLength(1);

  // Cancelled on another phone meanwhile: another request would start the deletion again.
  Object.assign(member, { request_delete: null, request_delete_expired: null });
  await press('Click here to cancel your request');
  await pause();
  await press('Yes?');
  await screen.findByText('Request for deletion of my account');
  expect(sent('/Member/deleteRequest')).toHaveLength(1);
});

it('asks about an unsaved change even if an earlier one was saved', async () => {
  let isRefused = false;
  await setUp({
    '/Member/updateV2': () => (isRefused ? refusal('KO')() : { response: { member: {} } }),
  });
  await userEvent.press(screen.getByRole('radio', { name: 'Private' }));
  await press('Save the changes');
  isRefused = true;
  await type('Your first name', ' B');
  await press('Save the changes');
  await press('Close');
  screen.getByText('Your changes are not saved yet');
});

it('locks the details if the open company uses single sign-on', async () => {
  const { store } = await setUp({
    '/Store/getV2': ({ code_store }: Body) => {
      const { response } = twoCompanies['/Store/getV2']({ code_store });
      const login = code_store === 'SHOP' ? 'oauth' : 'password';
      return { response: { ...response, code_store: { code_store, login } } };
    },
  });
  // The member began to add an account of another company, then gave up.
  await act(() => store.dispatch(actions.auth.getStore({ code_store: 'BAKERY' })));
  expect(screen.getByLabelText('Your password')).toBeDisabled();
});
