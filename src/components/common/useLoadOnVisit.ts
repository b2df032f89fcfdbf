import { useOnFocus } from '@/navigation/useOnFocus';
import { useToday } from '@/utils/useToday';
import { useBackOnline } from './useBackOnline';

/**
 * Loads the data of a page at each visit, when `subject` or the day changes, and when the
 * device is back online.
 */
export function useLoadOnVisit(load: () => unknown, subject?: unknown): void {
  useOnFocus(() => void load(), subject, useToday());
  useBackOnline(load);
}
