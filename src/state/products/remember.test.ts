import { storage } from '@/platform/storage';
import { remember } from './remember';

it('keeps lessons that are noted at the same time, each once and in order', async () => {
  await Promise.all([7, 5, 7, 9].map((idlesson) => remember('seenlessons', idlesson)));
  expect(await storage.get('seenlessons')).toEqual([7, 5, 9]);
});
