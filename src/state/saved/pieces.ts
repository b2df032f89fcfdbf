import { isRecord } from '@/services/wire';

/** The state as far as saving goes: what stands under `data`. All else starts fresh. */
export type Slices = Record<string, { data: object }>;

/** By its name, as `auth.launch.lessons`. */
export type Piece = readonly [name: string, value: unknown];

const fieldsOf = (name: string, record: object): Piece[] =>
  Object.entries(record).map(([field, value]) => [`${name}.${field}`, value]);

function isGroup(value: unknown): value is object {
  return isRecord(value) && !Array.isArray(value) && Object.keys(value).length > 0;
}

/**
 * What is saved by itself, with its initial value: a field of a slice's data or, where that field
 * starts as a record with fields, each of those. What has no initial value is not saved.
 */
export function piecesOf(initial: Slices): Piece[] {
  return Object.entries(initial)
    .flatMap(([slice, { data }]) => fieldsOf(slice, data))
    .flatMap(([name, value]) =>
      isGroup(value) ? fieldsOf(name, value) : [[name, value] as const],
    );
}

function pathOf(name: string): string[] {
  const [slice = '', ...fields] = name.split('.');
  return [slice, 'data', ...fields];
}

export function pieceAt(state: unknown, name: string): unknown {
  return pathOf(name).reduce((held, key) => (isRecord(held) ? held[key] : undefined), state);
}

function put(record: unknown, [key, ...rest]: string[], value: unknown): unknown {
  if (key === undefined) return value;
  return { ...(record as object), [key]: put(isRecord(record) && record[key], rest, value) };
}

export function withPiece<State extends Slices>(state: State, name: string, value: unknown): State {
  return put(state, pathOf(name), value) as State;
}
