import { useState } from 'react';
import { Button } from '@/components/common/Button';
import { RequestState } from '@/components/common/RequestState';
import { useTexts } from '@/localization/useTexts';
import { useBrand } from '@/theme/useBrand';
import { NumberSlider } from '../parts/NumberSlider';
import { Section } from '../parts/Section';
import type { ChoicesMade } from '../wizard/useChoices';
import { QuestionRow } from './QuestionRow';
import { ScopeRows } from './ScopeRows';

/** Choice of the quiz questions and their number. */
export function QuizScope({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const brand = useBrand();
  const { build, form, limits, change } = wizard;
  const { questions, nbQuestions } = form;
  const count = nbQuestions || build.settings?.min_questions || limits.from;
  const isChosen = form.categories.length + form.brands.length > 0;
  // If new questions don't load, the old ones stay below the error.
  const isAwaited = build.fault !== null || (questions.length === 0 && isChosen);

  /** The question whose bin was pressed. */
  const [asking, setAsking] = useState<number | null>(null);

  function drop(id: number) {
    change({ questions: questions.filter(({ idquizz_question }) => idquizz_question !== id) });
    // A new selection may contain the question again.
    setAsking(null);
  }

  return (
    <>
      <ScopeRows wizard={wizard} />
      <Section title={t('teamchallenge_step2_quiz_sectionnumbers')}>
        <NumberSlider
          {...limits}
          label={t('teamchallenge_step2_quiz_sectionnumbers')}
          value={count}
          onChange={(value) => change({ nbQuestions: value })}
        />
        <Button
          label={t('teamchallenge_step2_quiz_btreloads')}
          onPress={wizard.renewQuestions}
          loading={build.isAsking}
          kind="secondary"
          backgroundColor={brand(
            (s) => s.home.challenge_team.teamchallenge_step_btquizreloadbg,
            null,
          )}
          color={brand((s) => s.home.challenge_team.teamchallenge_step_btquizreloadtxt, null)}
          padding={14}
        />
      </Section>
      {isAwaited && <RequestState {...build} empty={{ text: t('common_no_result') }} />}
      {questions.slice(0, count).map((question, at) => (
        <QuestionRow
          key={question.idquizz_question}
          number={at + 1}
          question={question}
          isAsking={question.idquizz_question === asking}
          onAsk={() => setAsking(question.idquizz_question)}
          onDelete={() => drop(question.idquizz_question)}
        />
      ))}
    </>
  );
}
