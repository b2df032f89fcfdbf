import type { Failure } from '@/services/failure';
import type { Changes, Flags, Row, SliceOf } from './operation';

type Path = [entry: string, kind?: string];

function setFlag(flags: Flags, [entry, kind]: Path, value: unknown): Flags {
  const held = flags[entry];
  if (kind === undefined) return held === value ? flags : { ...flags, [entry]: value };
  return { ...flags, [entry]: setFlag((held ?? {}) as Flags, [kind], value) };
}

function put<Group extends object>(held: Group, changes: Partial<Group> | undefined): Group {
  if (!changes) return held;
  const names = Object.keys(changes) as (keyof Group)[];
  return names.every((name) => Object.is(held[name], changes[name]))
    ? held
    : { ...held, ...changes };
}

function overlay<Data extends object>(
  slice: SliceOf<Data>,
  changes: Changes<Data> = {},
): SliceOf<Data> {
  return {
    loading: put(slice.loading, changes.loading),
    errors: put(slice.errors, changes.errors),
    available: put(slice.available, changes.available),
    message: put(slice.message, changes.message),
    data: put(slice.data, changes.data),
  };
}

/** What the outcome of a request tells the reducers. */
export interface Outcome {
  path: Path;
  args?: unknown;
  /** False after a refusal by the server. */
  isAvailable?: boolean;
  data?: unknown;
  message_app?: string;
  error?: Failure;
}

export type Reduce<Data> = (slice: SliceOf<Data>, outcome: Outcome) => SliceOf<Data>;

/** The three common outcomes of a row: under way, ended with an answer or a refusal, failed. */
export function reducersOf<Data extends object>(row: Row, message: (text: string) => string) {
  const loading: Reduce<Data> = (slice, { path }) => ({
    ...slice,
    loading: setFlag(slice.loading, path, true),
  });
  const success: Reduce<Data> = (slice, { path, isAvailable, data, args, message_app }) => {
    const ended = {
      ...slice,
      loading: setFlag(slice.loading, path, false),
      errors: setFlag(slice.errors, path, null),
      available: setFlag(slice.available, path, isAvailable),
      message: setFlag(slice.message, path, message_app ? message(message_app) : null),
    };
    const changes = isAvailable
      ? row.apply?.(ended, { data, args })
      : row.refuse?.(ended, { args, message_app });
    return overlay(ended, changes);
  };
  const error: Reduce<Data> = (slice, { path, error: failure }) => ({
    ...slice,
    loading: setFlag(slice.loading, path, false),
    // Without a failure the request only ended: its answer came for a member who has left.
    errors: failure ? setFlag(slice.errors, path, failure) : slice.errors,
  });
  return { loading, success, error };
}
