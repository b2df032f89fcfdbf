import { DAY, HOUR } from '../dates.ts';
import { seededRandom } from '../seededRandom.ts';
import { takesPart } from '../standings.ts';
import type { Battle, Company, Member, Player } from '../types.ts';

const QUESTIONS = 5;
const DAYS_TO_ANSWER = 3;

/** Right answers and seconds; null: not answered yet. */
type Result = [score: number, seconds: number] | null;
type Seed = {
  hours: number;
  type?: Battle['type'];
  /** The result of the company's first member, who started the battle if `isOwn`. */
  mine: Result;
  theirs: Result[];
  isOwn?: boolean;
};

/** The battles of a company's first member: every kind in every state. */
const SEEDS: Seed[] = [
  // Four battles that wait for the member's answer.
  { hours: 5, mine: null, theirs: [[2, 48]] },
  { hours: 11, mine: null, theirs: [[4, 39]] },
  { hours: 20, type: 'pos', mine: null, theirs: [[3, 52]] },
  { hours: 30, mine: null, theirs: [[3, 44], [2, 61], null] },
  // A battle that waits for the opponent. The following ones are over.
  { hours: 26, mine: [4, 41], theirs: [null], isOwn: true },
  { hours: 90, mine: [5, 37], theirs: [[4, 45]], isOwn: true },
  { hours: 130, mine: [2, 66], theirs: [[4, 52]] },
  { hours: 170, mine: null, theirs: [[3, 58]] },
  {
    hours: 220,
    mine: [5, 44],
    theirs: [
      [3, 40],
      [5, 59],
      [1, 71],
    ],
    isOwn: true,
  },
  {
    hours: 300,
    type: 'pos',
    mine: [3, 49],
    theirs: [
      [4, 50],
      [2, 47],
      [3, 63],
    ],
    isOwn: true,
  },
  {
    hours: 410,
    mine: [3, 55],
    theirs: [
      [5, 42],
      [4, 61],
    ],
  },
  { hours: 520, type: 'pos', mine: [4, 38], theirs: [[4, 44]] },
  { hours: 700, mine: [4, 52], theirs: [[2, 39]], isOwn: true },
  { hours: 950, mine: [1, 75], theirs: [[3, 46]] },
];

function player({ idmember, idstore_pos }: Member, result: Result, created: number): Player {
  const [score, seconds] = result ?? [0, 0];
  const answered = result && created + HOUR;
  return { idmember, shop: idstore_pos, score, seconds, begun: created, answered };
}

type Made = Pick<Battle, 'type' | 'players' | 'created'>;

function ownBattles(member: Member, rivals: Member[], now: number): Made[] {
  let next = 0;
  return SEEDS.map(({ hours, type = 'member', mine, theirs, isOwn }) => {
    const created = now - hours * HOUR;
    const others = rivals.filter(
      ({ idstore_pos }) => type === 'member' || idstore_pos !== member.idstore_pos,
    );
    const opponents = theirs.slice(0, others.length).map((result) => {
      next += 1;
      return player(others[next % others.length] as Member, result, created);
    });
    const own = player(member, mine, created);
    const [first, ...more] = opponents;
    const players = isOwn || !first ? [own, ...opponents] : [first, own, ...more];
    return { type, players, created };
  });
}

/** Battles between colleagues, so that everybody has played some. */
function otherBattles(colleagues: Member[], now: number): Made[] {
  const random = seededRandom(colleagues.length);
  const upTo = (most: number) => Math.floor(random() * (most + 1));
  return Array.from({ length: Math.min(3 * colleagues.length, 150) }, (_, index) => {
    const created = now - (4 + upTo(300)) * DAY;
    const place = index + 1 + upTo(colleagues.length - 2);
    const players = [index, place].map((at) =>
      player(
        colleagues[at % colleagues.length] as Member,
        [upTo(QUESTIONS), 30 + upTo(50)],
        created,
      ),
    );
    return { type: 'member', players, created };
  });
}

/** All battles of a company, first those of `member`. */
export function buildBattles(company: Company, member: Member, firstId: number, now: number) {
  const colleagues = company.members.filter((other) => other !== member && takesPart(other));
  return [...ownBattles(member, colleagues, now), ...otherBattles(colleagues, now)].map(
    (made, index): Battle => ({
      ...made,
      idbattle: firstId + index,
      expires: made.created + DAYS_TO_ANSWER * DAY,
      questions: QUESTIONS,
      ending: null,
      closed: false,
    }),
  );
}
