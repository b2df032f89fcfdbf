import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import { noDrafts } from '@/state/form/form';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxContact from './ToolboxContact';

const { CONTACT, FAQ } = ROUTES.APP.TOOLBOX;

const auth = { data: { isAuthenticated: true, currentMember: { idmember: 1 } } };
const device = { 'persist:root': JSON.stringify({ auth }) };

/** The draft of another form, which must not change. */
const begun = { name: 'Lunch', url: '', idmember: [2] };

const details = () => screen.getByLabelText('Details');
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function setUp(answer: unknown) {
  const answers = { '/Contact/send': answer };
  const drawn = await renderScreen(CONTACT, ToolboxContact, answers, device);
  const other = actions.form.keepDraft({ idmember: 1, draft: { form: begun } });
  await act(() => drawn.store.dispatch(other));
  await fireEvent.changeText(details(), 'The till is on fire');
  return { ...drawn, answers };
}

const offline = () => {
  throw new Error('Network request failed');
};

it.each([
  ['a refusal', refusal('No'), /Something happened/],
  ['a missing network', offline, /check your internet/],
])('after %s, shows an error and keeps the draft until it is sent', async (_what, answer, text) => {
  const { answers, requests, store } = await setUp(answer);
  await press('Send');
  expect(await screen.findByText(text)).toBeOnTheScreen();
  await act(async () => go(FAQ));
  await act(async () => back());
  expect(details().props.value).toBe('The till is on fire');

  answers['/Contact/send'] = {};
  await press('Send');
  expect(await screen.findByText(/was sent to our team/)).toBeOnTheScreen();
  expect(requests.at(-1)?.body).toMatchObject({ subject: '', message: 'The till is on fire' });
  const drafts = { ...noDrafts, form: begun };
  expect(store.getState().form.data.drafts).toEqual({ 1: drafts });
  await act(async () => go(FAQ));
  await act(async () => back());
  expect(details().props.value).toBe('');
  expect(screen.getByRole('button', { name: 'Send' })).toBeOnTheScreen();
});
