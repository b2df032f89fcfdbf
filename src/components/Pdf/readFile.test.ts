import { readFile } from './readFile';

it('gives up on a stalled download, but not on a slow one', async () => {
  jest.useFakeTimers();
  let pieces = 10;
  const read = () =>
    new Promise((resolve) => {
      if (pieces-- > 0) setTimeout(resolve, 20_000, { done: false });
    });
  const answer = {
    ok: true,
    clone: () => ({ body: { getReader: () => ({ read }) } }),
    blob: () => new Promise(() => undefined),
  };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer as never);
  const givenUp = jest.fn();
  readFile('https://shop.example/long.pdf').catch(givenUp);
  await jest.advanceTimersByTimeAsync(10 * 20_000 + 25_000);
  expect(givenUp).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(givenUp).toHaveBeenCalled();
});
