import type { RouteName } from '@/constants/routes';

/** Where a message or a link from outside leads. */
export interface Destination {
  name: RouteName;
  params?: Record<string, unknown>;
}
