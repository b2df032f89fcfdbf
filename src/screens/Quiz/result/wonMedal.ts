import type { ParamsOf } from '@/navigation/params';
import type { RawQuizMedal } from '@/records/quiz';
import { list } from '@/records/values';

type Won = Pick<RawQuizMedal, 'name' | 'xp'>;

/** The server may send the name in lower case. */
const won = (name: string, xp = 0): Won => ({ name: name.toUpperCase() as Won['name'], xp });

/**
 * The medal that a run has won, if it is better than the one before. The server only names it once:
 * if that answer was lost and the run sent again, the score decides.
 */
export function wonMedal(result: ParamsOf<'learning_quiz_result'>): Won | undefined {
  const { page, answer, medalBefore } = result;
  const medals = list(page.medals);
  const find = (name: string) =>
    medals.find((medal) => medal.name.toLowerCase() === name.toLowerCase());

  const event = list(answer.events).find(({ code }) => code === 'LESSON_MEDAL');
  const wonName = event?.event_params.medal;
  if (wonName) return won(wonName, find(wonName)?.xp);

  if (!medalBefore) return undefined;
  const scoreBefore = find(medalBefore)?.score ?? 0;
  const [best] = medals
    .filter(({ score }) => score > scoreBefore && score <= answer.response.score)
    .sort((one, other) => other.score - one.score);
  return best && won(best.name, best.xp);
}
