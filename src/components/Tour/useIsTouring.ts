import { useAppSelector } from '@/state/store';

/** Whether the tour for new members is running. Pause animations and hide pop-ups meanwhile. */
export function useIsTouring(): boolean {
  return useAppSelector(({ auth }) => Boolean(auth.data.firstConnect));
}
