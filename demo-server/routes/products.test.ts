/** @jest-environment node */
import { withServer } from '../testClient.ts';

const { post, signIn } = withServer();

test('the pages of a search contain each product once', async () => {
  const token = await signIn();
  // Offset 0 is falsy and so isn't sent, which makes the first request rely on the server's
  // default.
  const page = (offset: number) =>
    post('/Products/search', { ...token, search: 'É', ...(offset && { offset }) });
  const first = await page(0);
  const { total, limit } = first.metadata;
  // More than two full pages, so the loop below makes at least three requests.
  expect(total).toBeGreaterThan(2 * limit);
  const ids: number[] = [];
  for (let offset = 0; offset < total; offset += limit) {
    const { response, metadata } = await page(offset);
    expect(metadata).toEqual({ total, limit, offset });
    ids.push(...response.map(({ idproduct }: { idproduct: number }) => idproduct));
  }
  // A product repeated on two pages would shrink the set below total.
  expect(new Set(ids).size).toBe(total);
  expect(await post('/Products/search', { ...token, search: 'no such thing' })).toMatchObject({
    status: 200,
    response: [],
  });
});
