import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screen } from '@/navigation/screens';

/** What a message or a link names takes its place, as if it had been there from the start. */
export const landing: Screen = {
  component: lazyScreen(() => import('./Landing')),
  transition: 'none',
};
