import { ROUTES } from '@/constants/routes';
import { ensureFound, type OpenContext } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';

/** Opens the quiz of a challenge, which ends at the ranking. */
export async function toChallengeQuiz(
  context: OpenContext,
  idquizz: number,
  picture: string | null,
) {
  const { response } = await context.ask(actions.products.getQuiz({ idquizz }));
  ensureFound(list(response.quizz.questions)[0]);
  context.go(ROUTES.APP.LEARNING.QUIZ.QUESTIONS, { page: response, challenge: { picture } });
}
