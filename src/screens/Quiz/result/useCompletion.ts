import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics, toParam } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppStore } from '@/state/store';
import { useMount } from '@/utils/useMount';
import { wonMedal } from './wonMedal';

/** Reports a completed quiz, and refreshes its lesson. */
export function useCompletion(result: ParamsOf<'learning_quiz_result'>) {
  const { idlesson, page, answer } = result;
  const dispatch = useAppDispatch();
  const store = useAppStore();

  useMount(() => {
    const { questions_correct_count: right, questions_count: count } = answer.response;
    const view = `quiz_result_${wonMedal(result)?.name.toLowerCase() ?? 'no_medal'}`;
    fanalytics.logEvent('quiz_complete', {
      screen: 'quiz_view',
      id_lesson: toParam(idlesson),
      id_quiz: toParam(idlesson && page.quizz.idquizz),
      quiz_rate: right ? String((right / count) * 100) : '0',
      id_member_quiz: toParam(profileSelector(store.getState())?.id),
    });
    fanalytics.logScreenView(view);
  });

  useOnFocus(() => {
    if (idlesson) void dispatch(actions.products.getLesson({ idlesson }));
  });
}
