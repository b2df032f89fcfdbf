import type { Company, Member, World } from '../world/types.ts';
import type { Body, Fields } from './fields.ts';

/** `origin` is the address of the web page that asks; phones send none. */
export type Visit = { world: World; origin?: string };
/** A request with a member's token, and the member and company that it belongs to. */
type MemberVisit = Visit & { member: Member; company: Company; token: string };

export type Route = {
  path: string;
  fields: Fields;
  signedIn: boolean;
  // `openRoute` and `memberRoute` check that `answer` fits `fields`.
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
