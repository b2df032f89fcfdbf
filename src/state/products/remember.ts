import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';

let last: Promise<void> = Promise.resolve();

/**
 * Adds a lesson to one of this device's lists of what the member has done. Changes run one at a
 * time, or they would overwrite each other.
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
