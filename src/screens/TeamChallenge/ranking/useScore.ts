import { useTexts } from '@/localization/useTexts';
import type { ChallengeScope, RawTeamChallengeDetail } from '@/records/teamChallenge';

type Score = RawTeamChallengeDetail['ranking'][number];

/** Writes what somebody has done for a challenge, by what it asks for. */
export function useScore(scope: ChallengeScope | null) {
  const { t } = useTexts();
  // Of who has not begun the server may tell nothing.
  return ({ lessons_complete, lessons_available, quizz_average }: Score): string => {
    const done = lessons_complete ?? 0;
    if (scope === 'trainings') return t('teamchallenge_did', { value: done, count: done });
    if (scope === 'quiz') {
      return t('teamchallenge_rank_scoreMegaQuiz', { value: quizz_average ?? 0 });
    }
    return t('teamchallenge_rank_score', {
      count_completed: done,
      count_total: lessons_available ?? 0,
    });
  };
}
