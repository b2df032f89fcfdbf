import { useTexts } from '@/localization/useTexts';
import type { ChallengeScope, RawTeamChallengeDetail } from '@/records/teamChallenge';

type Score = RawTeamChallengeDetail['ranking'][number];

/** Formats a participant's score: lessons done or quiz result, depending on the scope. */
export function useScore(scope: ChallengeScope | null) {
  const { t } = useTexts();
  // The server may send no figures for participants who haven't begun.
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
