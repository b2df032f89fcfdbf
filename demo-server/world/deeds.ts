/*
 * Decides which trophies a member has won. Small factories such as `winsGold` and `masters` turn a
 * number or a category name into a check, and `DEEDS` lists the checks under readable names.
 * `trophiesOf` goes from a trophy to its deed and from there to the check. Nothing here stores a
 * result: it is worked out from the member and the company on each call.
 */
import { statusFor } from './battles.ts';
import { DAY, dayOf } from './dates.ts';
import { sum } from './progress.ts';
import type { Company, Member } from './types.ts';

type Check = (member: Member, company: Company) => boolean;

const golds = ({ results }: Member) => results.filter(({ medal }) => medal === 'GOLD');
const winsGold =
  (count: number): Check =>
  (member) =>
    golds(member).length >= count;
const learns =
  (count: number): Check =>
  ({ results }) =>
    results.length >= count;

/** Whether these results cover all lessons of a category. */
function cover(results: Member['results'], name: string, { categories, products }: Company) {
  const id = categories.find((category) => category.name === name)?.idcategory_store;
  // Products without a lesson are left out, as nobody could finish them.
  const lessons = products.filter((one) => one.idcategory_store === id && one.idlesson !== null);
  const done = new Set(results.map(({ idlesson }) => idlesson));
  // `every` is true for an empty list, so without the length test a category without lessons would
  // count as covered at once.
  return lessons.length > 0 && lessons.every(({ idlesson }) => done.has(idlesson ?? 0));
}
const masters =
  (name: string): Check =>
  (member, company) =>
    cover(golds(member), name, company);
const finishes =
  (name: string): Check =>
  (member, company) =>
    cover(member.results, name, company);

/**
 * Compares XP of the last seven days within one shop. A tie is enough: 120 against 120 leads, 120
 * against 121 does not. Without any XP nobody leads.
 */
function leadsShop(member: Member, { members }: Company) {
  const since = Date.now() - 7 * DAY;
  const xpOf = ({ gains }: Member) => sum(gains, ({ at, xp }) => (at >= since ? xp : 0));
  const own = xpOf(member);
  return (
    own > 0 &&
    members.every((other) => other.idstore_pos !== member.idstore_pos || xpOf(other) <= own)
  );
}

function learnsDaily({ results }: Member) {
  const days = new Set(results.map(({ at }) => dayOf(at)));
  // Five days in a row: if day 10 is in the set, days 11 to 14 must be too. Several results on one
  // day count once.
  return [...days].some((day) => [1, 2, 3, 4].every((later) => days.has(day + later)));
}

/**
 * The win must take less than 60 seconds and be answered after the company opened. A missing
 * answer time counts as 0.
 */
function winsQuickly({ idmember }: Member, { battles, opened }: Company) {
  return battles.some((battle) => {
    const own = battle.players.find((player) => player.idmember === idmember);
    const isQuick = own && own.seconds < 60 && (own.answered ?? 0) >= opened;
    return isQuick && statusFor(battle, idmember, Date.now()) === 'won';
  });
}

/** Conditions for the trophies. */
const DEEDS = {
  'first gold': winsGold(1),
  'thirty golds': winsGold(30),
  // Nobody has the next two trophies when the server starts, so everybody can try to win them.
  'perfect quiz': ({ results }, { opened }) =>
    results.some(({ score, at }) => score === 10 && at >= opened),
  'quick win': winsQuickly,
  'five days': learnsDaily,
  'five lessons': learns(5),
  'ten lessons': learns(10),
  sponsor: ({ idmember }, { members }) => members.some((other) => other.sponsor === idmember),
  headphones: masters('Headphones & speakers'),
  'greener choices': finishes('Greener choices'),
  'leads the shop': leadsShop,
} satisfies Record<string, Check>;

/**
 * `satisfies` keeps the exact keys, so this is a union of the names above and not just `string`.
 */
export type Deed = keyof typeof DEEDS;

/** Ids of the trophies that a member has won. A member never loses one. */
export function trophiesOf(company: Company, member: Member): number[] {
  // Trophies already stored on the member stay, even when their condition no longer holds, as with
  // the weekly lead. A trophy without a deed can only come from that stored list.
  const won = company.trophies.filter(({ idtrophy }) => {
    const deed = company.deeds.get(idtrophy);
    return member.trophies.includes(idtrophy) || (deed && DEEDS[deed](member, company));
  });
  return won.map(({ idtrophy }) => idtrophy);
}
