import type { Company, Member, World } from '../world/types.ts';
import type { Body, Fields } from './fields.ts';

/** `origin` is the address of the web page that asks; phones send none. */
export type Visit = { world: World; origin?: string };
/** A request that carries a member's token: who asks, and in which company. */
type MemberVisit = Visit & { member: Member; company: Company; token: string };

export type Route = {
  path: string;
  fields: Fields;
  signedIn: boolean;
  // The two makers below check that `answer` fits its `fields`.
  answer: (body: never, visit: never) => unknown;
};

export function openRoute<F extends Fields>(
  path: string,
  fields: F,
  answer: (body: Body<F>, visit: Visit) => unknown,
): Route {
  return { path, fields, signedIn: false, answer };
}

export function memberRoute<F extends Fields>(
  path: string,
  fields: F,
  answer: (body: Body<F>, visit: MemberVisit) => unknown,
): Route {
  return { path, fields, signedIn: true, answer };
}
