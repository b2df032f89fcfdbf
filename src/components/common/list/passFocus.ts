import type { HostInstance } from 'react-native';

/** Phones lead screen readers on by themselves; see there. */
export function passFocus(_row: HostInstance | null): void {}
