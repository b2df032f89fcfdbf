import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { back, replace } from '@/navigation/navigate';
import { useHeldBack } from '@/navigation/useHeldBack';
import type { ChallengeBuild } from '@/records/challengeBuild';
import { fanalytics } from '@/services/analytics';
import { useMount } from '@/utils/useMount';
import {
  type ChallengeForm,
  challengeOf,
  emptyForm,
  isComplete,
  type ScopeList,
  withGoal,
  withScope,
} from './form';
import { useBuild } from './useBuild';
import { useSending } from './useSending';

export type Step = 1 | 2 | 3 | 4 | 5;

const screen = 'teamchallenge_steps_view';

const choicesOf = ({ goal, categories, brands }: ChallengeForm) => ({
  ...(goal !== null && { idachievement: goal }),
  idcategory_store: categories,
  idbrand: brands,
});

/** Everything that the steps of a new challenge read and do. */
export function useWizard() {
  const [step, setStep] = useState<Step>(1);
  const [form, setForm] = useState(emptyForm);
  const build = useBuild();
  const { scope, settings } = build;
  const sending = useSending(() => replace(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.VALIDATE));
  useMount(() => build.ask({}));
  useHeldBack(goBack, step > 1);

  const change = (changes: Partial<ChallengeForm>) => setForm((held) => ({ ...held, ...changes }));

  function takeQuestions({ questions, settings: latest }: ChallengeBuild) {
    change({ questions, nbQuestions: latest?.min_questions ?? 0 });
  }

  /** What the choices leave to choose from; where the challenge is a quiz, with new questions. */
  const askFor = (chosen: ChallengeForm) =>
    build.ask(choicesOf(chosen), scope === 'quiz' ? takeQuestions : undefined);

  function choose(kind: ScopeList, id: number) {
    const chosen = withScope(form, kind, id, scope);
    setForm(chosen);
    askFor(chosen);
  }

  function goBack() {
    if (step === 2) {
      change({ goal: null });
      build.ask({});
    }
    setStep((step - 1) as Step);
  }

  function send() {
    if (form.goal === null || !form.image) return;
    fanalytics.logEvent('teamchallenge_send_event', { screen: 'teamchallenge_send_view' });
    sending.send(challengeOf(form, form.goal, form.image.idachievement_image));
  }

  function next() {
    fanalytics.logEvent('steps_event', { nbStep: String(step), screen });
    if (step === 5) {
      send();
      return;
    }
    if (step === 1 && form.goal !== null) {
      build.clear();
      build.ask({ idachievement: form.goal });
    }
    if (step === 3 && scope !== 'trainings') build.ask(choicesOf(form));
    setStep((step + 1) as Step);
  }

  return {
    step,
    form,
    change,
    build,
    /** The least and the most questions of a quiz. */
    limits: { from: Math.min(5, settings?.max_questions ?? 5), to: settings?.max_questions ?? 5 },
    isComplete: isComplete(step, form, scope),
    isSending: sending.isSending,
    pickGoal: (goal: number) => setForm(withGoal(form, goal)),
    choose,
    renewQuestions: () => askFor(form),
    next,
    goBack: step > 1 ? goBack : undefined,
    close: () => back(),
    /** From the review to what is to be changed; who takes part is chosen anew. */
    edit(target: 1 | 2 | 3) {
      const others = target === 1 ? { goal: null, categories: [], brands: [], questions: [] } : {};
      if (target === 1) build.ask({});
      change({ members: [], ...others });
      setStep(target);
    },
  };
}

export type Wizard = ReturnType<typeof useWizard>;
