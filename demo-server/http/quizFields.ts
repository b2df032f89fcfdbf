import type { Given } from '../world/grading.ts';
import { type Field, integer, integers, orEmpty } from './fields.ts';

/** An object with question ids as keys; empty if nothing was answered. */
function byQuestion<T>(
  wants: string,
  read: (value: unknown) => T | undefined,
): Field<Map<number, T>> {
  return {
    wants: `${wants} for each question`,
    read: (value) => {
      if (value === '') return new Map();
      if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
      const entries = Object.entries(value).map(
        ([id, inner]) => [Number(id), read(inner)] as const,
      );
      const isWrong = entries.some(([id, inner]) => !Number.isInteger(id) || inner === undefined);
      return isWrong ? undefined : new Map(entries as [number, T][]);
    },
  };
}

const idOrNothing = orEmpty(integer);
const given = (value: unknown) =>
  Array.isArray(value) ? integers.read(value) : idOrNothing.read(value);

/** The answers to one question. */
export const givenField: Field<Given> = {
  wants: 'a list of answers',
  read: (value) => {
    if (value === '') return [];
    const list = Array.isArray(value) ? value.map(given) : [undefined];
    return list.includes(undefined) ? undefined : (list as Given);
  },
};

export const answersField = byQuestion(givenField.wants, givenField.read);

/** Seconds spent on each question; empty for a question that was not answered. */
export const durationsField = byQuestion('a number of seconds', idOrNothing.read);
