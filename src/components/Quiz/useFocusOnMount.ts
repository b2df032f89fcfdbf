import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocusTo } from '@/components/common/moveFocusTo';

/** Moves the focus to an element that replaces another one: see `moveFocusTo`. */
export function useFocusOnMount() {
  const start = useRef<HostInstance>(null);
  useEffect(() => moveFocusTo(start.current), []);
  return start;
}
