import { ROUTES } from '@/constants/routes';
import type { Steps } from '@/navigation/open/useOpen';
import { actions } from '@/state/domains';

/** The one quiz of a challenge. Its end leads back to the ranking. */
export async function toChallengeQuiz(steps: Steps, idquizz: number, picture: string | null) {
  const { response } = await steps.ask(actions.products.getQuiz({ idquizz }));
  steps.go(ROUTES.APP.LEARNING.QUIZ.QUESTIONS, { page: response, challenge: { picture } });
}
