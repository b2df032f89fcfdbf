import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { medalWon } from '@/records/quiz';
import { fanalytics } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppStore } from '@/state/store';
import { useMount } from '@/utils/useMount';

const text = (id: number | undefined) => (id === undefined ? null : String(id));

/** Reports a quiz that was sent, and asks for what it has changed of its lesson. */
export function useCompletion({ idlesson, page, answer }: ParamsOf<'learning_quiz_result'>) {
  const dispatch = useAppDispatch();
  const store = useAppStore();

  useMount(() => {
    const { questions_correct_count: right, questions_count: count } = answer.response;
    const view = `quiz_result_${medalWon(answer)?.toLowerCase() ?? 'no_medal'}`;
    fanalytics.logEvent('quiz_complete', {
      screen: 'quiz_view',
      id_lesson: text(idlesson),
      id_quiz: text(idlesson && page.quizz.idquizz),
      quiz_rate: right ? String((right / count) * 100) : '0',
      id_member_quiz: text(profileSelector(store.getState())?.id),
    });
    fanalytics.logScreenView({ screen_name: view, screen_class: view });
    return undefined;
  });

  useOnFocus(() => {
    if (idlesson) void dispatch(actions.products.getLesson({ idlesson }));
  });
}
