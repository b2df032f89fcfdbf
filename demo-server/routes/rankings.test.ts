/** @jest-environment node */
import { type Sent, withServer } from '../testClient.ts';

const { post, signIn } = withServer();

const ranking = async (token: Sent, wanted: Sent) =>
  (await post('/Rankings/getV2', { ...token, ...wanted })).response;

test('each filter leaves fewer members, and the pages contain each of them once', async () => {
  const token = { ...(await signIn()), type: 'member' };
  const all = await ranking(token, {});
  const ofBrand = await ranking(token, { idbrand: 2 });
  const ofBoth = await ranking(token, { idbrand: 2, idcategory_store: 23 });
  // The strict comparisons need members in the demo data that each filter removes. A filter that
  // is ignored would leave the totals equal.
  expect(all.total).toBeGreaterThan(ofBrand.total);
  expect(ofBrand.total).toBeGreaterThan(ofBoth.total);
  // The filters come back as lists although single numbers were sent, and a filter that wasn't
  // sent comes back as null.
  expect(ofBoth.filters).toMatchObject({ idbrand: [2], idcategory_store: [23], year: null });
  const ids = [];
  // The step must not be larger than the server's default page, or members between two pages would
  // be missed.
  for (let offset = 0; offset < all.total; offset += 10) {
    const { rankings } = await ranking(token, { offset });
    ids.push(...rankings.map(({ idmember }: { idmember: number }) => idmember));
  }
  // A member listed on two pages would make the set smaller than total.
  expect(new Set(ids).size).toBe(all.total);
});

test('a won battle counts for the member and the shop, in running rankings too', async () => {
  const token = await signIn();
  // Without a status the server lists the contests in progress, so the first one is still running.
  const { list } = (await post('/Rankings/getListV2', { ...token, type: 'member' })).response;
  // The permanent member ranking, the permanent shop ranking and one running contest.
  const boards: Sent[] = [{ type: 'member' }, { type: 'pos' }, { idranking: list[0].idranking }];
  const points = () =>
    Promise.all(boards.map(async (board) => (await ranking(token, board)).ranking_xp));
  // Read before the battle is created, since the check compares differences and not fixed scores.
  const before = await points();
  const { response } = await post('/Battles/create', {
    ...token,
    type: 'member',
    'opponents[0]': 1015,
  });
  await post('/Battles/submit', { ...token, idbattle: response.battle.idbattle });
  // The win must add the same 20 points on all three boards.
  expect(await points()).toEqual(before.map((xp) => xp + 20));
});

test("an anonymous member isn't ranked", async () => {
  const token = await signIn('awa.diallo@voltane.example');
  const { current, ranking: place, rankings } = await ranking(token, { type: 'store_pos' });
  // An unranked member gets no entry of their own and place 0, but can still read the ranking.
  expect([current, place]).toEqual([null, 0]);
  expect(rankings.map(({ username }: { username: string }) => username)).not.toContain(
    'awa.diallo',
  );
});
