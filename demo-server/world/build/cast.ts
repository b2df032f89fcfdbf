import { DAY } from '../dates.ts';
import { memberByUsername } from '../lookups.ts';
import { medalGain } from '../progress.ts';
import type { Company, LessonResult, Member } from '../types.ts';

/** The members that README lists: one in each condition that the app treats in its own way. */
const CONDITIONS: Record<string, (member: Member, now: number) => Partial<Member>> = {
  'camille.laurent': () => ({ managerLike: 'like_3' }),
  'nadia.benali': () => ({ isManager: true }),
  'jean-baptiste.de-la-villardiere': () => ({ isManager: true }),
  // With them, Nadia's team has profiles of all three kinds.
  'salome.attias': () => ({ type: 'private' }),
  'juliette.colin': () => ({ type: 'anonymous' }),
  // The company has entered them; at the first sign-in they complete the account.
  'hugo.marchand': () => ({ ...preRegistered(), registration_num: 'V10244' }),
  'ines.delacroix': () => ({ ...preRegistered(), registration_num: 'V10245', firstLogin: false }),
  'mathis.roussel': (_, now) => ({ deletionAsked: now - 2 * DAY }),
  'awa.diallo': () => ({ type: 'anonymous' }),
  'theo.lefevre': () => ({ type: 'private' }),
  'chloe.nguyen': ({ results }) => beginner(results),
  'yanis.cherif': () => ({ firstname: '', lastname: '' }),
  'tess.arvet': () => newcomer(),
};
/** One lesson short of the battles. */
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
