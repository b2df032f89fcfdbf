import { ROUTES } from '@/constants/routes';
import { found, type Steps } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { actions } from '@/state/domains';

/** The one quiz of a challenge. Its end leads back to the ranking. */
export async function toChallengeQuiz(steps: Steps, idquizz: number, picture: string | null) {
  const { response } = await steps.ask(actions.products.getQuiz({ idquizz }));
  found(list(response.quizz.questions)[0]);
  steps.go(ROUTES.APP.LEARNING.QUIZ.QUESTIONS, { page: response, challenge: { picture } });
}
