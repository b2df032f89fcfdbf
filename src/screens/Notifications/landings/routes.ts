import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screen } from '@/navigation/screens';

/** No transition: the target replaces this screen, as if it had opened directly. */
export const landing: Screen = {
  component: lazyScreen(() => import('./Landing')),
  transition: 'none',
};
