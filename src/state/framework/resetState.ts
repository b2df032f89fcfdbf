type Group = Record<string, unknown>;

function isGroup(value: unknown): value is Group {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function resetPath(held: Group, initial: unknown, [key, ...rest]: string[]): Group {
  if (key === undefined) return held;
  const first = isGroup(initial) ? initial[key] : undefined;
  const inner = held[key];
  const next = rest.length > 0 && isGroup(inner) ? resetPath(inner, first, rest) : first;
  return Object.is(next, inner) ? held : { ...held, [key]: next };
}

/**
 * Gives the slice with each listed path ("available.getStore") at its initial value again; without
 * paths the whole slice starts anew.
 */
export function resetState<Slice extends object>(
  slice: Slice,
  initial: Slice,
  keys: readonly string[] = [],
): Slice {
  if (keys.length === 0) return initial;
  return keys.reduce(
    (held, key) => resetPath(held, initial, key.split('.')),
    slice as Group,
  ) as Slice;
}
