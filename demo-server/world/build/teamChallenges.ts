/*
 * Creates the challenges of all managers: two past ones each, and a running one around a quiz for
 * the team of the first member. Seeds hold days relative to `now` and the number of a picture; the
 * last step turns them into times and a picture and adds ids. Building has a side effect: the runs
 * of the company's first challenge quiz are replaced, so that the running challenge already has
 * results.
 */
import { CHALLENGE_PICTURES } from '../challengePictures.ts';
import { DAY, HOUR } from '../dates.ts';
import { takesPart } from '../standings.ts';
import type { TeamChallenge } from '../teamChallenges.ts';
import { ledBy } from '../teams.ts';
import type { Company } from '../types.ts';

type Seed = Pick<TeamChallenge, 'idgoal' | 'title' | 'description'> &
  Partial<Pick<TeamChallenge, 'categories' | 'brands' | 'idquizz'>> & {
    /**
     * Position in CHALLENGE_PICTURES, counted from 0: 6 is the headphones, whose
     * `idachievement_image` is 7.
     */
    image: number;
    /** Start and end of the challenge, in days from now. */
    days: [from: number, until: number];
  };

/** The challenge on Home, for the team of the company's first member. */
function runningSeed({ challengeQuizzes, members }: Company, now: number): Seed[] {
  // This is the company's own object, so the runs set below change it for everyone who reads it.
  // They lie 7, 14, 21 and 28 hours back, within a challenge that began two days ago, with scores
  // from 9 down to 6.
  const [quiz] = challengeQuizzes;
  if (!quiz) return [];
  // The first member is set apart and gets no run, so the quiz is still open to them.
  const [first, ...others] = members;
  const team = others.filter(
    ({ idstore_pos, isManager }) => idstore_pos === first?.idstore_pos && !isManager,
  );
  // Some members have already played.
  quiz.runs = team
    .filter(takesPart)
    .slice(0, 4)
    .map(({ idmember }, index) => ({
      idmember,
      at: now - (index + 1) * 7 * HOUR,
      score: 9 - index,
      seconds: 64 + index * 9,
    }));
  const description = 'Ten questions on headphones and speakers. Who knows most?';
  const { title, idquizz } = quiz;
  return [{ idgoal: 2, title, description, idquizz, image: 6, days: [-2, 5] }];
}

/**
 * Takes the third brand and the fourth category by position, so reordering these lists changes the
 * challenges.
 */
const pastSeeds = ({ brands: [, , brand], categories: [, , , category] }: Company): Seed[] => [
  {
    idgoal: 3,
    title: `${brand?.brand} week`,
    description: 'Seven days, one brand, no question left open.',
    brands: brand ? [brand.idbrand] : [],
    image: 10,
    days: [-45, -38],
  },
  {
    idgoal: 4,
    title: `All about ${category?.name.toLowerCase()}`,
    description: 'Who knows the whole department?',
    categories: category ? [category.idcategory_store] : [],
    image: 8,
    days: [-24, -16],
  },
];

/**
 * Each manager has two past challenges. Only the first member's manager has a running one, and
 * can't start another.
 */
export function buildTeamChallenges(company: Company, firstId: number, now: number) {
  const [first] = company.members;
  const managers = company.members.filter(({ isManager }) => isManager);
  const made = managers.flatMap((manager) => {
    const leadsFirst = manager.idstore_pos === first?.idstore_pos;
    // The running challenge comes first and so gets the lowest id among this manager's challenges.
    const seeds = [...(leadsFirst ? runningSeed(company, now) : []), ...pastSeeds(company)];
    const idmembers = ledBy(company, manager)
      .filter(takesPart)
      .map(({ idmember }) => idmember);
    return seeds.map((seed) => ({ ...seed, idmembers, idauthor: manager.idmember }));
  });
  // Numbers the challenges of all managers in one sequence. `image` and `days` are taken out so
  // that they don't end up in the result, and the empty defaults stand before the seed so that its
  // own brands, categories or quiz replace them.
  return made.map(
    ({ image, days: [from, until], ...seed }, index): TeamChallenge => ({
      categories: [],
      brands: [],
      lessons: [],
      idquizz: null,
      ...seed,
      idachievement: firstId + index,
      picture: CHALLENGE_PICTURES[image]?.picture ?? '',
      from: now + from * DAY,
      until: now + until * DAY,
    }),
  );
}
