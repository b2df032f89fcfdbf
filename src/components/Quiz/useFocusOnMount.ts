import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocusTo } from '@/components/common/moveFocusTo';

/** For what has come in the place of something else: see `moveFocusTo`. */
export function useFocusOnMount() {
  const start = useRef<HostInstance>(null);
  useEffect(() => moveFocusTo(start.current), []);
  return start;
}
