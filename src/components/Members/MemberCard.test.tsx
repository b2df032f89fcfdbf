import { act, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { userGenerator } from '@/records/member';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderWithStore } from '@/testing/renderWithStore';
import { MemberCard } from './MemberCard';

let mockRoute = 'ranking';
jest.mock('@/navigation/navigate', () => ({
  go: jest.fn(),
  navigationRef: { getCurrentRoute: () => ({ key: mockRoute }) },
}));

const people = ['Ada', 'Ben', 'Cleo'].map((username, at) =>
  userGenerator({ idmember: at + 1, idstore_pos: at + 10, username } as never),
);

/** Signs Ada in. A colleague's profile arrives when the test calls `arrive`. */
async function setUp() {
  mockRoute = 'ranking';
  jest.mocked(go).mockClear();
  const waiting = new Map<unknown, (answer: unknown) => void>();
  const { store } = await renderWithStore(
    <View>
      {people.map((member) => (
        <MemberCard key={member.id} member={member} opensProfile />
      ))}
    </View>,
    {
      '/Members/loginV2': { response: { member: { idmember: 1 }, first_login: false } },
      '/Pos/getV2': { response: { pos: {}, members: [], stats: {} } },
      '/Member/profile': ({ idmember }: Record<string, unknown>) =>
        new Promise((resolve) => {
          waiting.set(idmember, resolve);
        }),
    },
  );
  await act(async () => {
    await store.dispatch(actions.auth.login({ email: 'ada', password: 'secret', idstore: 1 }));
  });
  const user = userEvent.setup();
  return {
    tap: (name: string) => user.press(screen.getByRole('button', { name: new RegExp(name) })),
    arrive: (id: number, answer: unknown = { response: { member: { idmember: id } } }) =>
      act(async () => waiting.get(id)?.(answer)),
    held: () => store.getState().members.data.member?.response.member.idmember,
  };
}

const opened = () => jest.mocked(go).mock.calls.map(([name]) => name);

it("opens the member's own page at once", async () => {
  const { tap } = await setUp();
  await tap('Ada');
  expect(opened()).toEqual([ROUTES.APP.PROFILE.HOME]);
});

it.each([
  ['in turn', [2, 3]],
  ['in the wrong order', [3, 2]],
])('opens only the colleague tapped last when answers come %s', async (_how, order) => {
  const { tap, arrive, held } = await setUp();
  await tap('Ben');
  await tap('Cleo');
  for (const id of order) await arrive(id);
  expect(opened()).toEqual([ROUTES.APP.PROFILE.SELECTED]);
  expect(held()).toBe(3);
});

it('opens nobody after a refusal, but still the next colleague tapped', async () => {
  const { tap, arrive, held } = await setUp();
  await tap('Ben');
  await arrive(2, Promise.resolve().then(refusal('No')));
  expect(opened()).toEqual([]);
  await tap('Cleo');
  await arrive(3);
  expect(opened()).toEqual([ROUTES.APP.PROFILE.SELECTED]);
  expect(held()).toBe(3);
});

it('opens nobody once the member has left the page', async () => {
  const { tap, arrive } = await setUp();
  await tap('Ben');
  mockRoute = 'battles';
  await arrive(2);
  expect(opened()).toEqual([]);
});
