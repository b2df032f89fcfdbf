import { isRecord } from '@/services/wire';

/** The part of the state that is saved: each slice's `data`. */
export type Slices = Record<string, { data: object }>;

/** A part of the state that is saved separately, such as `auth.launch.lessons`. */
export type Piece = readonly [name: string, value: unknown];

const fieldsOf = (name: string, record: object): Piece[] =>
  Object.entries(record).map(([field, value]) => [`${name}.${field}`, value]);

function isGroup(value: unknown): value is object {
  return isRecord(value) && !Array.isArray(value) && Object.keys(value).length > 0;
}

/**
 * All pieces with their initial values: each field of a slice's data or, if it starts as a record
 * with fields, each of those. A field without an initial value isn't saved.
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
