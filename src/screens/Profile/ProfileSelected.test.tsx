import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import ProfileSelected from './ProfileSelected';

const person = (idmember: number, firstname: string, type = 'public') => ({
  idmember,
  firstname,
  lastname: 'Ray',
  username: `${firstname}-1`,
  pos: 'Bastille',
  type,
  xp: 120,
});

/** Opens the profile of member 7, who works in shop 3. */
async function open(member: object, shop: object = { idstore_pos: 3, pos: 'Bastille' }) {
  const stats = { total: { xp: 120, medals_gold: 5 } };
  const { store } = await renderScreen(
    { name: ROUTES.APP.PROFILE.SELECTED, params: { idmember: 7, idstore_pos: 3 } },
    ProfileSelected,
    {
      '/Member/profile': { response: { member, stats } },
      '/Pos/getV2': {
        response: {
          pos: shop,
          stats,
          members: [member, person(8, 'Bo'), person(9, 'Cy', 'private')],
        },
      },
    },
  );
  await act(async () => {
    await store.dispatch(actions.members.getMember({ idmember: 7 }));
    await store.dispatch(actions.poss.getPos({ idstore_pos: 3 }));
  });
}

/** All visible texts and accessibility labels. */
const everything = () =>
  [
    ...screen.queryAllByText(/./).map(({ children }) => children.join('')),
    ...screen.queryAllByLabelText(/./).map(({ props }) => props['aria-label']),
  ].join('\n');

it.each(['private', 'anonymous'])('shows only the user name of a %s colleague', async (type) => {
  await open(person(7, 'Ada', type));
  expect(screen.getByText(/access to Ada-1/)).toBeOnTheScreen();
  expect(everything()).not.toMatch(/Ada[^-]|Ray|Bastille|120/);
});

it('shows a colleague and the others in their shop', async () => {
  await open(person(7, 'Ada'));
  expect(screen.getByText('Ada Ray')).toBeOnTheScreen();
  expect(screen.getByText('gold medals won to date')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('tab', { name: 'Their store' }));
  expect(screen.getByText('Bo Ray')).toBeOnTheScreen();
  expect(screen.getByText('Cy-1')).toBeOnTheScreen();
  expect(everything()).not.toMatch(/Ada|Cy Ray/);
});

it('shows no shop rather than a wrong one', async () => {
  await open(person(7, 'Ada'), { idstore_pos: 4, pos: 'Elsewhere' });
  await userEvent.press(screen.getByRole('tab', { name: 'Their store' }));
  expect(everything()).not.toMatch(/Elsewhere|Bo Ray/);
});
