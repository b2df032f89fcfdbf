import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Tag } from '@/components/common/Tag';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useChallengeLook } from '../frame/useChallengeLook';
import { LessonCard } from '../parts/LessonCard';
import type { ChoicesMade } from '../wizard/useChoices';

/** What the challenge will be about. */
export function ChosenScope({ wizard: { form, build } }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const { selection } = useChallengeLook();
  if (form.lessons.length > 0) {
    return form.lessons.map((lesson) => <LessonCard key={lesson.id} lesson={lesson} />);
  }
  const names = (['categories', 'brands'] as const).flatMap((kind) =>
    build[kind].filter(({ id }) => form[kind].includes(id)).map(({ title }) => title),
  );
  const count = Math.min(form.nbQuestions, form.questions.length);
  const labels =
    count > 0 ? [t('teamchallenge_step4_megaQuizInfo', { nb_question: count })] : names;
  return (
    <View style={styles.tags}>
      {labels.map((label) => (
        <Tag
          key={label}
          label={label}
          wraps
          color={legible(colors.profil, selection, 4.5)}
          backgroundColor={selection}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
