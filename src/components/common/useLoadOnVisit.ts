import { useOnFocus } from '@/navigation/useOnFocus';
import { useBackOnline } from './useBackOnline';

/**
 * Loads the data of a page at each visit, when `subject` changes, and when the device is back
 * online.
 */
export function useLoadOnVisit(load: () => unknown, subject?: unknown): void {
  useOnFocus(() => void load(), subject);
  useBackOnline(load);
}
