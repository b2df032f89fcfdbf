import type { ComponentType } from 'react';
import type { RouteName } from '@/constants/routes';

export interface Screen {
  // biome-ignore lint/suspicious/noExplicitAny: screens take the props of their own route.
  component: ComponentType<any>;
  /** "none": no animation. "rise": slides in from the bottom. */
  transition?: 'none' | 'rise';
}

/** A feature's screens by their route. Each feature has its own table, in `routes.ts`. */
export type Screens = Partial<Record<RouteName, Screen>>;
