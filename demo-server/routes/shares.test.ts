/** @jest-environment node */
import { device, withServer } from '../testClient.ts';

const { post, signIn } = withServer();

test('a shared lesson notifies the colleague, and the search shows who has it', async () => {
  // Two members take part: one shares, and the other's launches show what arrived.
  const camille = await signIn();
  const nadia = await signIn('nadia.benali@voltane.example');
  const launch = await post('/Home/launchV2', { ...nadia, ...device });
  const [{ idlesson, title }] = launch.response.lessons;
  const what = { idlesson, type: 'lesson' };
  const search = async () => {
    // The accent isn't in the stored name, so this also shows that the search ignores accents.
    const answer = await post('/Shares/search', { ...camille, ...what, search_string: 'bénali' });
    return answer.response.members[0];
  };
  const found = await search();
  expect(found).toMatchObject({ firstname: 'Nadia', already_share: 'no' });
  const { idmember } = found;
  // The receiver's id comes from the search result, as it would in the app.
  await post('/Shares/create', { ...camille, ...what, 'idmembers[0]': idmember });
  expect(await search()).toMatchObject({ idmember, already_share: 'yes' });
  const later = await post('/Home/launchV2', { ...nadia, ...device });
  // The share must reach the receiver as the first notification, with the lesson's title as its
  // body.
  expect(later.member_key_points.notification[0]).toMatchObject({
    type: 'new_share_lesson',
    title: 'Camille shares a lesson with you',
    body: title,
    data: { idlesson },
  });
});

test('each page of a search names its offset and team', async () => {
  const token = await signIn();
  const launch = await post('/Home/launchV2', { ...token, ...device });
  const [{ idlesson }] = launch.response.lessons;
  const body = { ...token, idlesson, type: 'lesson', search_string: '' };
  const all = (await post('/Shares/search', body)).response;
  const next = (await post('/Shares/search', { ...body, offset: 10 })).response;
  const team = (await post('/Shares/search', { ...body, idstore_pos: 1 })).response;
  // No limit was sent, so this is the default page size. It also needs more than ten members in
  // the demo data, or the next page would be empty.
  expect(all.members).toHaveLength(10);
  // A search among everybody must leave the field out, while a team search below returns it.
  expect(all).not.toHaveProperty('idstore_pos');
  expect(next.offset).toBe(10);
  // The second page must not start over with the first member.
  expect(next.members).not.toContainEqual(all.members[0]);
  expect(team.idstore_pos).toBe(1);
  expect(team.total).toBeLessThan(all.total);
});
