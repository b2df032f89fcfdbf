import { useState } from 'react';
import type { ChallengeBuild } from '@/records/challengeBuild';
import { useMount } from '@/utils/useMount';
import { type ChallengeForm, emptyForm, type ScopeList, withGoal, withScope } from './form';
import { useBuild } from './useBuild';

const choicesOf = ({ goal, categories, brands }: ChallengeForm) => ({
  ...(goal !== null && { idachievement: goal }),
  idcategory_store: categories,
  idbrand: brands,
});

/** The least and the most questions that a manager can ask for. */
function limitsOf(settings: ChallengeBuild['settings']) {
  const to = settings?.max_questions || 5;
  return { from: Math.min(5, to), to };
}

/** The choices for a new challenge, and the options that remain. */
export function useChoices() {
  const [form, setForm] = useState(emptyForm);
  const build = useBuild();
  const { scope, settings } = build;
  useMount(() => build.ask({}));

  const change = (changes: Partial<ChallengeForm>) => setForm((held) => ({ ...held, ...changes }));

  function takeQuestions({ questions, settings: latest }: ChallengeBuild) {
    change({ questions, nbQuestions: latest?.min_questions || limitsOf(latest).from });
  }

  /** Loads the remaining options and, for a quiz, new questions. */
  const askFor = (chosen: ChallengeForm) =>
    build.ask(choicesOf(chosen), scope === 'quiz' ? takeQuestions : undefined);

  return {
    form,
    change,
    build,
    limits: limitsOf(settings),
    pickGoal: (goal: number) => setForm(withGoal(form, goal)),
    /** Loads the options of the chosen goal. */
    openScope() {
      if (form.goal === null) return;
      build.clear();
      build.ask({ idachievement: form.goal });
    },
    /** Clears the goal, so that another one can be chosen. */
    dropGoal() {
      change({ goal: null });
      build.ask({});
    },
    choose(kind: ScopeList, id: number) {
      const chosen = withScope(form, kind, id, scope);
      setForm(chosen);
      askFor(chosen);
    },
    renewQuestions: () => askFor(form),
    /** Reloads the options, but keeps the questions. */
    renew: () => build.ask(choicesOf(form)),
  };
}

export type ChoicesMade = ReturnType<typeof useChoices>;
