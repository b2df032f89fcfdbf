import { MINUTE } from './dates.ts';
import type { Battle, Player } from './types.ts';

/** How a battle ends for the member who started it. "finish": a colleague never answers. */
export type Ending = 'won' | 'lost' | 'finish';

/** A member's battles end like this in turn, so that one person alone can see every result. */
const TURNS: readonly Ending[] = ['won', 'lost', 'finish'];
/**
 * Delay of a colleague's answer: long enough for the member to leave the result, and short enough
 * to see it change.
 */
const LATER = 1.5 * MINUTE;

export const endingOf = (started: number): Ending => TURNS[started % TURNS.length] ?? 'won';

type Result = Pick<Player, 'score' | 'seconds'>;

/** A better result: one more right answer, if any is left, in less time. */
const better = ({ score, seconds }: Player, questions: number): Result => ({
  score: Math.min(score + 1, questions),
  seconds: Math.floor(seconds * 0.8),
});

/** A worse result: fewer right answers, in more time. */
const worse = ({ score, seconds }: Player, index: number): Result => ({
  score: Math.max(score - 1 - (index % 2), 0),
  seconds: Math.ceil(seconds * 1.3) + 2 + 5 * index,
});

/**
 * Answers for the colleagues once the first player has answered. Colleagues who use the app
 * themselves (`isHere`) play in person.
 */
export function answerBattle(battle: Battle, isHere: (idmember: number) => boolean, now: number) {
  const { players, ending, questions } = battle;
  const [first, ...rivals] = players;
  if (!first || first.answered === null || !ending) return;
  for (const [index, rival] of rivals.entries()) {
    if (rival.answered !== null || isHere(rival.idmember)) continue;
    const decides = index === 0 && ending !== 'won';
    if (decides && ending === 'finish') continue;
    const result = decides ? better(first, questions) : worse(first, index);
    Object.assign(rival, result, { answered: decides ? now + LATER : now });
  }
}
