import { deletionDates } from '../answers/member.ts';
import { integer, integers, nonEmpty, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { malformed, Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { accountFault, keepPicture } from '../world/accounts.ts';
import { allPreferences } from '../world/build/members.ts';
import { seconds } from '../world/dates.ts';
import type { Company, Member } from '../world/types.ts';
import { account } from './signIn.ts';

const preferences = Object.fromEntries(
  Object.keys(allPreferences()).map((name) => [name, optional(orEmpty(oneOf('on', 'off')))]),
);

const profile = {
  picture: text,
  email: optional(orEmpty(nonEmpty)),
  password: optional(nonEmpty),
  firstname: optional(orEmpty(nonEmpty)),
  lastname: optional(orEmpty(nonEmpty)),
  username: optional(orEmpty(nonEmpty)),
  idstore_pos: optional(orEmpty(integer)),
  idjob_store: optional(orEmpty(integer)),
  lc2: oneOf('fr'),
  newsletters: optional(oneOf('on', 'off')),
  type: optional(orEmpty(oneOf('public', 'private', 'anonymous'))),
  locale: optional(orEmpty(nonEmpty)),
  phone: optional(text),
  others_store_pos: optional(integers),
  sponsor_code: optional(nonEmpty),
};

/** The fields without empty and missing ones. */
function given<T extends object>(fields: T) {
  const entries = Object.entries(fields).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  return Object.fromEntries(entries) as { [Name in keyof T]?: NonNullable<T[Name]> };
}

function checkPlace({ shops, jobs }: Company, { idstore_pos, idjob_store }: Partial<Member>) {
  if (idstore_pos !== undefined && !shops.some((shop) => shop.idstore_pos === idstore_pos)) {
    throw malformed(`There is no shop ${idstore_pos}`);
  }
  if (idjob_store !== undefined && !jobs.some((job) => job.idjob_store === idjob_store)) {
    throw malformed(`There is no job ${idjob_store}`);
  }
}

export const updateRoutes: Route[] = [
  memberRoute('/Member/updateV2', { ...profile, ...preferences }, (body, visit) => {
    const { world, company, member, token } = visit;
    const { picture, lc2, locale, phone, others_store_pos, sponsor_code, ...rest } = body;
    const wanted = Object.fromEntries(
      Object.keys(preferences).map((name) => [name, rest[name as keyof typeof rest]]),
    );
    const { email, password, firstname, lastname, username, idstore_pos, idjob_store } = rest;
    const { type } = rest;
    // Members confirm a new subscription by e-mail, which the demo doesn't send: it stays waiting.
    const isNew = rest.newsletters === 'on' && member.newsletters !== 'on';
    const newsletters = isNew ? ('waiting' as const) : rest.newsletters;
    const changes = given({
      ...{ email, password, firstname, lastname, username, idstore_pos, idjob_store },
      ...{ newsletters, type, language: locale },
    });
    checkPlace(company, changes);
    const fault = accountFault(company, { ...changes, phone }, member);
    if (fault) throw new Refusal(fault);
    const kept = picture ? keepPicture(world, member.idmember, picture) : undefined;
    if (picture && !kept) throw malformed('Field "picture" must be a data address');
    // An empty field clears its value, except at the first sign-in, whose form doesn't ask for it.
    const clears = !member.firstLogin;
    if (phone || (clears && phone !== undefined)) member.phone = phone || null;
    if (others_store_pos?.length || (clears && others_store_pos !== undefined))
      member.others = others_store_pos ?? [];
    if (kept) member.picture = kept;
    if (locale && locale !== member.language) member.languageChosen = seconds(Date.now());
    Object.assign(member, changes, { firstLogin: false });
    Object.assign(member.preferences, given(wanted));
    return { response: { member: account(company, member, password ? undefined : token) } };
  }),
  memberRoute('/Member/deleteRequest', {}, (_, { member }) => {
    member.deletionAsked = member.deletionAsked === null ? Date.now() : null;
    return { response: deletionDates(member) };
  }),
  memberRoute('/Member/requestNewsletter', {}, (_, { member }) => {
    member.newsletters = 'waiting';
    return { response: { newsletters: member.newsletters } };
  }),
];
