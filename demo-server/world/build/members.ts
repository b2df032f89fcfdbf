/*
 * Creates a company's members with names, logins, sponsors and past quiz results. The seeded
 * people are first stretched to the wanted number, then each one is laid over the defaults for a
 * new member. All random values come from one generator in list order, so an extra draw for one
 * member changes everybody after them.
 */
import { face } from '../../pictures/addresses.ts';
import type { CompanySeed, PersonSeed } from '../companies/seeds.ts';
import { DAY, HOUR } from '../dates.ts';
import { noMarks } from '../marks.ts';
import { medalFor, medalGain } from '../progress.ts';
import { seededRandom } from '../seededRandom.ts';
import type { Lesson, LessonResult, Member } from '../types.ts';
import type { Size } from './catalogue.ts';

const PREFERENCES = `notif_lesson_new notif_product_new notif_battle notif_battle_result
  notif_live_comming notif_live notif_trophy notif_trainer_quiz notif_challenge_month
  notif_challenge_pos notif_challenge_day`.split(/\s+/);

export const DEMO_PASSWORD = 'demo1234';

/**
 * Splits accents from their letters to remove them, drops apostrophes and joins words with
 * hyphens: “Zoé D’Arc” becomes “zoe-darc”. Usernames are made with this, and giveConditions finds
 * its members by them.
 */
export const plainName = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f’']/g, '')
    .replace(/\s+/g, '-')
    .toLowerCase();

/**
 * Makes a new object on each call, so members don't share their preferences.
 */
export const allPreferences = () =>
  Object.fromEntries(PREFERENCES.map((name) => [name, 'on' as const]));

/** A member who has just joined. */
export function newMember(
  who: Pick<Member, 'idmember' | 'idstore_pos' | 'idjob_store' | 'firstname' | 'lastname'> &
    Pick<Member, 'username' | 'email' | 'password'>,
): Member {
  // The sponsor code is up to four letters of the plain first name and the id: Zoé with id 2003
  // gets ZOE2003.
  return {
    registration_num: null,
    phone: null,
    picture: null,
    type: 'public',
    create_type: 'app',
    language: 'en',
    newsletters: 'off',
    preferences: allPreferences(),
    sponsor_code: `${plainName(who.firstname).slice(0, 4)}${who.idmember}`.toUpperCase(),
    sponsor: null,
    others: [],
    isManager: false,
    managerLike: null,
    firstLogin: false,
    deletionAsked: null,
    tokenSeries: 0,
    gains: [],
    results: [],
    marks: noMarks(),
    isHere: false,
    trophies: [],
    notices: [],
    ...who,
  };
}

/** A member's quiz results so far. A higher `eager` means more lessons and better medals. */
function pastResults(lessons: Lesson[], eager: number, random: () => number, now: number) {
  const results: LessonResult[] = [];
  for (const { idlesson } of lessons) {
    if (random() > eager) continue;
    // At an eagerness of 0.15 scores run from 6 to 10, at 0.9 from 8 to 10.
    const score = Math.min(10, Math.floor(6.4 + eager * 2 + random() * 4));
    // Squaring moves most results towards the present: a draw of 0.5 means 150 days ago, not 300.
    // None is newer than an hour.
    const at = now - HOUR - Math.floor(random() ** 2 * 600 * DAY);
    const seconds = 40 + Math.floor(random() * 90);
    results.push({ idlesson, medal: medalFor(score), at, score, seconds, attempts: 1 });
  }
  return results;
}

/** Adds people until there are `wanted`, by combining first and last names. */
function stretch(people: PersonSeed[], wanted = people.length): PersonSeed[] {
  const person = (index: number) => people[index % people.length] as PersonSeed;
  // With ten people, the first ten keep their own names. Number 13 (counted from 0) has the first
  // name of person 3 and the last name of person 4. From number 100 on, two last names are joined,
  // so that the pairs don't repeat.
  return Array.from({ length: wanted }, (_, index) => {
    const [firstname, , portrait] = person(index);
    const round = Math.floor(index / people.length);
    const pairs = Math.floor(round / people.length);
    const names = [person(index + round), ...(pairs ? [person(index + round + pairs)] : [])];
    return [firstname, names.map(([, lastname]) => lastname).join('-'), portrait];
  });
}

/** Who invited each member, as a position in the list. Null: nobody. */
const SPONSORS = [null, 3, 0, 3, null, 7, 1, 0, null, 12, 3, 5, null, 7];

function sponsorOf(first: number, index: number) {
  const sponsor = SPONSORS[index % SPONSORS.length] ?? null;
  // Only somebody earlier in the list can be a sponsor. Member 1 would have 3 and gets nobody,
  // while member 6 gets member 1, whose id is first + 1002.
  return sponsor !== null && sponsor < index ? first + 1001 + sponsor : null;
}

export function buildMembers(
  seed: CompanySeed,
  lessons: Lesson[],
  now: number,
  { members }: Size,
): Member[] {
  // A different seed from the catalogue's, so that new products don't change these draws by
  // themselves.
  const random = seededRandom(seed.first + 11);
  // In a huge catalogue, members only know the first lessons.
  const known = lessons.slice(0, 120);
  const domain = seed.mail.split('@')[1];
  return stretch(seed.people, members).map(([firstname, lastname, portrait], index) => {
    const name = `${plainName(firstname)}.${plainName(lastname)}`;
    // Eagerness is drawn first, between 0.15 and 0.9, and then steers all of this member's
    // results.
    const results = pastResults(known, 0.15 + random() * 0.75, random, now);
    return {
      ...newMember({
        idmember: seed.first + 1001 + index,
        idstore_pos: seed.first + 1 + (index % seed.shops.length),
        idjob_store: seed.first + 1 + (index % seed.jobs.length),
        firstname,
        lastname,
        username: name,
        email: `${name}@${domain}`,
        password: seed.singleSignOn ? '' : DEMO_PASSWORD,
      }),
      create_type: seed.singleSignOn ? 'sso' : 'app',
      picture: face(portrait, index % seed.people.length, index),
      sponsor: sponsorOf(seed.first, index),
      results,
      gains: results.map(medalGain),
    };
  });
}
