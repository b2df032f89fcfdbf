import { useTexts } from '@/localization/useTexts';
import { Labels } from '../parts/Labels';
import { LessonCard } from '../parts/LessonCard';
import type { ChoicesMade } from '../wizard/useChoices';

/** The chosen lessons, quiz, categories or brands. */
export function ChosenScope({ wizard: { form, build } }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  if (form.lessons.length > 0) {
    return form.lessons.map((lesson) => <LessonCard key={lesson.id} lesson={lesson} />);
  }
  const names = (['categories', 'brands'] as const).flatMap((kind) =>
    build[kind].filter(({ id }) => form[kind].includes(id)).map(({ title }) => title),
  );
  const count = Math.min(form.nbQuestions, form.questions.length);
  const labels =
    count > 0 ? [t('teamchallenge_step4_megaQuizInfo', { nb_question: count })] : names;
  return <Labels labels={labels} />;
}
