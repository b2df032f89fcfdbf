import type { Failure } from '@/services/failure';
import type { Changes, Row, SliceOf } from './operation';

function put<Group extends object>(held: Group, changes: Partial<Group> | undefined): Group {
  if (!changes) return held;
  const names = Object.keys(changes) as (keyof Group)[];
  return names.every((name) => Object.is(held[name], changes[name]))
    ? held
    : { ...held, ...changes };
}

/** Returns the same slice if nothing changes, to avoid re-rendering. */
function overlay<Data extends object>(
  slice: SliceOf<Data>,
  changes: Changes<Data> = {},
): SliceOf<Data> {
  return put(slice, {
    errors: put(slice.errors, changes.errors),
    data: put(slice.data, changes.data),
  });
}

/** What reducers receive when a request ends. */
export interface Outcome {
  args?: unknown;
  data?: unknown;
  /** A later request has already brought a newer answer: don't apply this one. */
  isOvertaken?: boolean;
  message_app?: string;
  error?: Failure;
}

export type Reduce<Data> = (slice: SliceOf<Data>, outcome: Outcome) => SliceOf<Data>;

/** Answered, refused, failed: what each does to the slice. */
export function reducersOf<Data extends object>(name: string, row: Row) {
  const ended = (slice: SliceOf<Data>) => overlay(slice, { errors: { [name]: null } });

  const answered: Reduce<Data> = (slice, { data, args, isOvertaken }) => {
    const next = ended(slice);
    return isOvertaken ? next : overlay(next, row.apply?.(next, { data, args }));
  };
  const refused: Reduce<Data> = (slice, { args, message_app }) => {
    const next = ended(slice);
    return overlay(next, row.refuse?.(next, { args, message_app }));
  };
  const failed: Reduce<Data> = (slice, { error }) => overlay(slice, { errors: { [name]: error } });
  return { answered, refused, failed };
}
