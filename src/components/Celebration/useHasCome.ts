import { useEffect, useState } from 'react';

/** True once so many milliseconds of a scene have passed: then its next part begins. */
export function useHasCome(after: number): boolean {
  const [hasCome, setHasCome] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasCome(true), after);
    return () => clearTimeout(timer);
  }, [after]);
  return hasCome;
}
