import type { HostInstance } from 'react-native';

/** Phones lead screen readers into a page that comes, and back to where they were, by themselves. */
export function usePlace(_isInFront: boolean): React.RefObject<HostInstance | null> | undefined {
  return undefined;
}
