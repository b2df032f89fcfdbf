import { useAppSelector } from '@/state/store';

/** Whether a new member is being shown around: what lies behind the tour's cards stands still. */
export function useIsTouring(): boolean {
  return useAppSelector(({ auth }) => Boolean(auth.data.firstConnect));
}
