import type { ReactNode } from 'react';

export function FormFrame({ children }: { children: ReactNode }) {
  return children;
}
