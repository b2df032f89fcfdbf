import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/components/common/readFrom';

/** For what has come in the place of something else: see `readFrom`. */
export function useReadFrom() {
  const start = useRef<HostInstance>(null);
  useEffect(() => readFrom(start.current), []);
  return start;
}
