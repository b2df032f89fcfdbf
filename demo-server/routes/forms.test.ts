/** @jest-environment node */
import { withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

const NADIA = 'nadia.benali@voltane.example';

test('a new form tops the lists of its sender and its recipients only', async () => {
  const camille = await signIn();
  const nadia = await signIn(NADIA);
  const others = await signIn('theo.lefevre@voltane.example');
  const list = async (token: typeof nadia) => (await post('/Forms/getList', token)).response;
  const { members } = (await post('/Members/getList', { ...camille, limit: 100 })).response;
  // Nadia has to be on the page fetched above, or taking idmember from undefined would throw.
  const { idmember } = members.find(({ email }: { email: string }) => email === NADIA);
  const form = { name: 'Who brings the cake?', url: 'cake.example/friday' };

  // The space makes this url invalid. The refused form must not reach the lists, or the total
  // below would be 27.
  expect(await post('/Forms/create', { ...camille, ...form, url: 'no address' })).toMatchObject({
    code: 'KO',
  });
  await post('/Forms/create', { ...camille, ...form, 'idmember[0]': idmember });
  for (const token of [camille, nadia]) {
    const { forms, total } = await list(token);
    // The 25 forms from before, plus the new one.
    expect(total).toBe(26);
    expect(forms[0]).toMatchObject({ ...form, member: { firstname: 'Camille' } });
    const { response } = await post('/Forms/get', { ...token, idform: forms[0].idform });
    // Sender and recipient see the same recipients: Nadia is there, and Camille, who sent the
    // form, is not.
    expect(response.members).toMatchObject([{ idmember }]);
  }
  // Theo neither sent nor received the form, so his total stays the same.
  expect(await list(others)).toMatchObject({ total: 25 });
});

test('the seeded forms can be opened', async () => {
  // The limit of 30 leaves room for all 25 seeded forms on one page.
  const { forms } = (await post('/Forms/getList', { ...(await signIn()), limit: 30 })).response;
  const pages = await Promise.all(forms.map(({ url }: { url: string }) => ask(url)));
  expect(pages.map(({ status }) => status)).toEqual(forms.map(() => 200));
});
