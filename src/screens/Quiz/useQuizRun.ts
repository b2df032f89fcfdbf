import { useRef, useState } from 'react';
import { useQuestions } from '@/components/Quiz/useQuestions';
import { useSendAgain } from '@/components/Quiz/useSendAgain';
import { ROUTES } from '@/constants/routes';
import { inWords } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { replace } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { quizGenerator } from '@/records/quiz';
import { actions } from '@/state/domains';
import type { SavedQuiz } from '@/state/products/data';
import { useAppDispatch, useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { progressOf } from './savedRun';

const seconds = () => Math.floor(Date.now() / 1000);

/**
 * A member's way through a quiz: it is timed, kept on the device at each step, and sent at the end.
 * The quiz of a challenge is not kept.
 */
export function useQuizRun(params: ParamsOf<'quiz_view'>) {
  const { challenge, ...owner } = params;
  const { idquizz } = params.page.quizz;
  const askToSendAgain = useSendAgain();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [{ questions, saved, progress }] = useState(() => {
    const { questions } = quizGenerator(params.page.quizz);
    const { savedQuizz } = store.getState().products.data;
    const saved = challenge ? undefined : savedQuizz.find(({ id }) => id === idquizz);
    return { questions, saved, progress: progressOf(saved, questions) };
  });
  // What was held when the run began: a medal that it has won by an answer that got lost is still news.
  const medal = (progress && saved?.page?.quizz.medal) ?? params.page.quizz.medal;
  const page = { ...params.page, quizz: { ...params.page.quizz, medal } };
  const run = useQuestions(questions, progress);
  const [durations, setDurations] = useState((progress && saved?.durations) ?? {});
  const begun = useRef(seconds());

  function keep(changes: Partial<SavedQuiz> = {}) {
    if (challenge) return;
    const { answers, step } = run;
    const latest = { answers, durations, step, page, ...changes };
    void dispatch(actions.products.saveQuiz({ idquizz, ...latest }));
  }

  async function tell(reason: TextKey) {
    if (await askToSendAgain(reason, !challenge)) submit();
  }

  const submission = useRequest(actions.products.submitQuiz, {
    answered: (answer) =>
      replace(ROUTES.APP.LEARNING.QUIZ.RESULT, {
        ...owner,
        page,
        answer,
        isChallenge: challenge !== undefined,
      }),
    ...inWords(tell),
  });

  function submit() {
    const { answers } = run;
    void submission.send({ idquizz, idlesson: owner.idlesson, answers, durations });
  }

  return {
    ...run,
    questions,
    isSending: submission.isWaiting,
    keep,
    submit,
    confirm() {
      // The phone's clock may have been put back meanwhile.
      const taken = Math.max(0, seconds() - begun.current);
      const latest = { ...durations, [run.asked.question.id]: taken };
      setDurations(latest);
      run.confirm();
      keep({ durations: latest });
    },
    next() {
      begun.current = seconds();
      run.next();
      keep({ step: run.step + 1 });
    },
  };
}
