import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { back, replace } from '@/navigation/navigate';
import { useInterceptBack } from '@/navigation/useInterceptBack';
import { fanalytics } from '@/services/analytics';
import { useAppSelector } from '@/state/store';
import { useIsStable } from '@/utils/useIsStable';
import { challengeOf, isComplete } from './form';
import { useChoices } from './useChoices';
import { useCreation } from './useCreation';

export type Step = 1 | 2 | 3 | 4 | 5;

const screen = 'teamchallenge_steps_view';

/** Everything that the steps of a new challenge read and do. */
export function useWizard() {
  const [step, setStep] = useState<Step>(1);
  const choices = useChoices();
  const { form, change, build } = choices;
  // Where the company has no pictures, the server chooses one.
  const hasImages = useAppSelector(({ challenges }) => challenges.data.images?.length !== 0);
  const sending = useCreation(() => replace(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.VALIDATE));
  // A double tap must not skip a step, such as the review.
  const isSettled = useIsStable(step);
  useInterceptBack(goBack, step > 1);

  function goBack() {
    if (!isSettled) return;
    if (step === 2) choices.dropGoal();
    setStep((step - 1) as Step);
  }

  function send() {
    if (form.goal === null) return;
    fanalytics.logEvent('teamchallenge_send_event', { screen: 'teamchallenge_send_view' });
    sending.send(challengeOf(form, form.goal, form.image?.idachievement_image));
  }

  function next() {
    fanalytics.logEvent('steps_event', { nbStep: String(step), screen });
    if (step === 5) {
      send();
      return;
    }
    if (step === 1) choices.openScope();
    if (step === 3 && build.scope !== 'trainings') choices.renew();
    setStep((step + 1) as Step);
  }

  return {
    ...choices,
    step,
    isSettled,
    isComplete: isComplete(step, form, build.scope, hasImages),
    isSending: sending.isSending,
    next,
    goBack: step > 1 ? goBack : undefined,
    close: () => back(),
    /** Returns from the review to a step. The participants must then be picked again. */
    edit(target: 1 | 2 | 3) {
      const others = target === 1 ? { categories: [], brands: [], questions: [] } : {};
      if (target === 1) choices.dropGoal();
      change({ members: [], ...others });
      setStep(target);
    },
  };
}

export type Wizard = ReturnType<typeof useWizard>;
