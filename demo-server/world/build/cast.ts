import { DAY } from '../dates.ts';
import { memberByUsername } from '../lookups.ts';
import { medalGain } from '../progress.ts';
import type { Company, LessonResult, Member } from '../types.ts';

/** The members listed in the README, one for each case that the app treats differently. */
const CONDITIONS: Record<string, (member: Member, now: number) => Partial<Member>> = {
  'camille.laurent': () => ({ managerLike: 'like_3' }),
  'nadia.benali': () => ({ isManager: true }),
  'jean-baptiste.de-la-villardiere': () => ({ isManager: true }),
  // These complete Nadia's team with a private and an anonymous profile.
  'salome.attias': () => ({ type: 'private' }),
  'juliette.colin': () => ({ type: 'anonymous' }),
  // Created by their company: they complete the account when they first sign in.
  'hugo.marchand': () => ({ ...preRegistered(), registration_num: 'V10244' }),
  'ines.delacroix': () => ({ ...preRegistered(), registration_num: 'V10245', firstLogin: false }),
  'mathis.roussel': (_, now) => ({ deletionAsked: now - 2 * DAY }),
  'awa.diallo': () => ({ type: 'anonymous' }),
  'theo.lefevre': () => ({ type: 'private' }),
  'chloe.nguyen': ({ results }) => beginner(results),
  'yanis.cherif': () => ({ firstname: '', lastname: '' }),
  'tess.arvet': () => newcomer(),
};
/** A member with one lesson too few for battles. */
function beginner(all: LessonResult[]): Partial<Member> {
  const results = all.filter(({ medal }) => medal !== 'NONE').slice(0, 2);
  return { results, gains: results.map(medalGain) };
}
const newcomer = (): Partial<Member> => ({
  firstLogin: true,
  gains: [],
  results: [],
  trophies: [],
});
const preRegistered = (): Partial<Member> => ({ ...newcomer(), create_type: 'auto' });

export function giveConditions(company: Company, now: number) {
  for (const [username, change] of Object.entries(CONDITIONS)) {
    const member = memberByUsername(company, username);
    if (member) Object.assign(member, change(member, now));
  }
}
