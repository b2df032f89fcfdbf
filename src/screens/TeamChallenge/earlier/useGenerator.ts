import { useState } from 'react';
import { useInterceptBack } from '@/navigation/useInterceptBack';
import { challengeOf, isComplete } from '../wizard/form';
import { useChoices } from '../wizard/useChoices';
import { useCreation } from '../wizard/useCreation';

export const LAST_STEP = 6;

/** A new challenge in the earlier order: goal, scope, duration, title, participants, description. */
export function useGenerator() {
  const [step, setStep] = useState(1);
  const [search, setSearch] = useState('');
  const [isSent, setIsSent] = useState(false);
  const choices = useChoices();
  const { form, build } = choices;
  const sending = useCreation(() => setIsSent(true));
  useInterceptBack(() => edit(step - 1), step > 1 && !isSent);

  function edit(target: number) {
    if (target === 1) choices.dropGoal();
    setStep(target);
  }

  function next() {
    if (step === 1) choices.openScope();
    if (step < LAST_STEP) setStep(step + 1);
    else if (form.goal !== null) sending.send(challengeOf(form, form.goal));
  }

  const isNamed = step !== 4 || form.name.trim() !== '';
  const needsChoice = step === 1 || step === 2 || step === 5;
  return {
    ...choices,
    step,
    /** Filters the list of colleagues. */
    search,
    setSearch,
    isComplete: isNamed && (!needsChoice || isComplete(step, form, build.scope)),
    isSending: sending.isSending,
    isSent,
    next,
    edit,
  };
}

export type Generator = ReturnType<typeof useGenerator>;
