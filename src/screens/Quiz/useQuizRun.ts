import { useRef, useState } from 'react';
import { useAskToRetry } from '@/components/Quiz/useAskToRetry';
import { useQuestions } from '@/components/Quiz/useQuestions';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { replace } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import type { MedalCode } from '@/records/medal';
import { quizGenerator } from '@/records/quiz';
import { actions } from '@/state/domains';
import type { SavedQuiz } from '@/state/products/data';
import { useAppDispatch, useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { useMount } from '@/utils/useMount';
import { progressOf } from './savedRun';

const seconds = () => Math.floor(Date.now() / 1000);

/**
 * A member's run through a quiz: timed, saved at each step and sent at the end. The quiz of a
 * challenge isn't saved.
 */
export function useQuizRun(params: ParamsOf<'quiz_view'>) {
  const { challenge, page, ...owner } = params;
  const { idquizz } = page.quizz;
  const askToRetry = useAskToRetry();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  function kept() {
    const { savedQuizz } = store.getState().products.data;
    return challenge ? undefined : savedQuizz.find(({ id }) => id === idquizz);
  }
  const [{ questions, resumed, progress }] = useState(() => {
    const { questions } = quizGenerator(page.quizz);
    const progress = progressOf(kept(), questions);
    return { questions, progress, resumed: progress && kept() };
  });
  const run = useQuestions(questions, progress);
  const [durations, setDurations] = useState(resumed?.durations ?? {});
  const begun = useRef(seconds());
  /** The medal held before the run was first sent; only set when it is sent again. */
  const [medalBefore, setMedalBefore] = useState<MedalCode>();

  function keep(changes: Partial<SavedQuiz> = {}) {
    if (challenge) return;
    const { answers, step } = run;
    const latest = { answers, durations, step, page, ...changes };
    void dispatch(actions.products.saveQuiz({ idquizz, ...latest }));
  }

  async function tell(reason: TextKey) {
    if (await askToRetry(reason, !challenge)) submit();
  }

  const submission = useRequest(actions.products.submitQuiz, {
    answered: (answer) =>
      replace(ROUTES.APP.LEARNING.QUIZ.RESULT, {
        ...owner,
        page,
        answer,
        medalBefore,
        isChallenge: challenge !== undefined,
      }),
    ...faultHandlers(tell),
  });

  function submit() {
    const { answers } = run;
    const before = kept()?.medalBefore;
    setMedalBefore(before);
    keep({ medalBefore: before ?? page.quizz.medal ?? 'NONE' });
    // A duration is negative if the phone's clock was set back.
    const taken = Object.entries(durations).map(([id, duration]) => [id, Math.max(0, duration)]);
    void submission.send({
      ...{ idquizz, idlesson: owner.idlesson, answers },
      durations: Object.fromEntries(taken),
    });
  }
  // Resend a run without a result. If the first request is still pending, this waits for the same
  // answer.
  useMount(() => resumed?.medalBefore && submit());

  return {
    ...run,
    questions,
    isSending: submission.isWaiting,
    /** Saves the run. A validated answer is already saved, or even sent. */
    keep() {
      if (!run.isFinal) keep();
    },
    submit,
    confirm() {
      const latest = { ...durations, [run.asked.question.id]: seconds() - begun.current };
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
