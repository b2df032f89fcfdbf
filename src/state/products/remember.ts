import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';

let last: Promise<void> = Promise.resolve();

/**
 * Notes a lesson in one of the lists that this device keeps of what the member has done, once. One
 * change follows the other: two at a time would undo each other.
 */
export function remember(
  key: 'hidedlessons' | 'seenlessons' | 'seenvideos' | 'donequizzes',
  idlesson: number,
): Promise<void> {
  last = last
    .then(async () => {
      const ids = (await storage.get(key)) ?? [];
      if (!ids.includes(idlesson)) await storage.set(key, [...ids, idlesson]);
    })
    .catch(recordError);
  return last;
}
