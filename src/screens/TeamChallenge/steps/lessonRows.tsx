import { type FlatListProps, StyleSheet, View } from 'react-native';
import { GUTTER } from '@/components/layout/measures';
import type { ChallengeLesson } from '@/records/challengeBuild';
import { toggled } from '@/utils/toggled';
import { LessonCard } from '../parts/LessonCard';
import type { ChoicesMade } from '../wizard/useChoices';

/** The lessons that can be picked now: those of the chosen categories and brands. */
export function lessonRows({
  step,
  form,
  build,
  change,
}: ChoicesMade & { step: number }): FlatListProps<ChallengeLesson> {
  const isChosen = form.categories.length + form.brands.length > 0;
  const showsLessons = build.scope === 'trainings' && isChosen && !build.isAsking && !build.fault;
  return {
    data: step === 2 && showsLessons ? build.lessons : [],
    keyExtractor: ({ id }) => String(id),
    renderItem: ({ item }) => (
      <View style={styles.row}>
        <LessonCard
          lesson={item}
          isChosen={form.lessons.some(({ id }) => id === item.id)}
          onPress={() => change({ lessons: toggled(form.lessons, item, ({ id }) => id) })}
        />
      </View>
    ),
  };
}

const styles = StyleSheet.create({ row: { paddingBottom: 14, paddingHorizontal: GUTTER } });
