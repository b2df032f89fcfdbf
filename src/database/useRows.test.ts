import { act, renderHook } from '@testing-library/react-native';
import type { RawFeedBlock } from '@/records/feed';
import { database } from './database';
import { createFeed2 } from './dbOperation';
import { useRows } from './useRows';

const block = (idfeed_block: number) => ({ idfeed_block, code: 'banners' }) as RawFeedBlock;

const draw = jest.fn();
function useFeed() {
  const feed = useRows('feed');
  draw(feed.isLoading ? 'loading' : feed.rows.map((row) => row.idfeed_block));
}

it('follows its table, and draws again only for what changed', async () => {
  await createFeed2([block(1)]);
  const read = jest.spyOn(database, 'read');
  const first = await renderHook(useFeed);
  const second = await renderHook(useFeed);
  await act(() => database.ready());
  await act(() => createFeed2([block(1)]));
  await act(() => createFeed2([block(1), block(2)]));
  await act(() => database.ready());
  const [loading, one, two] = ['loading', [1], [1, 2]];
  expect(draw.mock.calls.flat().filter((drawn) => drawn !== loading)).toEqual([one, one, two, two]);
  expect(read).toHaveBeenCalledTimes(2);

  await first.unmount();
  await second.unmount();
  await createFeed2([]);
  draw.mockClear();
  await renderHook(useFeed);
  await act(() => database.ready());
  expect(draw.mock.calls.flat()).toEqual([loading, []]);
});
