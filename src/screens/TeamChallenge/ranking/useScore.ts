import { useTexts } from '@/localization/useTexts';
import type { ChallengeScope, RawTeamChallengeDetail } from '@/records/teamChallenge';

type Score = RawTeamChallengeDetail['ranking'][number];

/** Writes what somebody has done for a challenge, by what it asks for. */
export function useScore(scope: ChallengeScope | null) {
  const { t } = useTexts();
  return ({ lessons_complete, lessons_available, quizz_average }: Score): string => {
    if (scope === 'trainings') {
      return t('teamchallenge_did', { value: lessons_complete, count: lessons_complete });
    }
    if (scope === 'quiz') return t('teamchallenge_rank_scoreMegaQuiz', { value: quizz_average });
    return t('teamchallenge_rank_score', {
      count_completed: lessons_complete,
      count_total: lessons_available,
    });
  };
}
