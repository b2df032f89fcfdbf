import { useOnFocus } from '@/navigation/useOnFocus';
import { useBackOnline } from './useBackOnline';

/**
 * Keeps what a page shows fresh: asks for it at each visit, for another `subject`, and when the
 * connection is back.
 */
export function useLoadOnVisit(load: () => unknown, subject?: unknown): void {
  useOnFocus(() => void load(), subject);
  useBackOnline(load);
}
