import type { FlatListProps } from 'react-native';
import type { ChallengeLesson } from '@/records/challengeBuild';
import type { User } from '@/records/member';
import { ColleagueCard } from '../parts/ColleagueCard';
import { LessonCard } from '../parts/LessonCard';
import { toggled, toggledId } from '../wizard/form';
import type { Wizard } from '../wizard/useWizard';
import { shownLessons } from './TrainingsScope';

type Row = ChallengeLesson | User;

/** What a step offers in numbers that a large company makes long: lessons, or colleagues. */
export function stepRows(wizard: Wizard): FlatListProps<Row> {
  const { step, form, build, change } = wizard;
  const data: Row[] = step === 2 ? shownLessons(wizard) : step === 5 ? build.members : [];
  return {
    data,
    extraData: form,
    keyExtractor: ({ id }) => String(id),
    renderItem: ({ item }) =>
      'username' in item ? (
        <ColleagueCard
          member={item}
          isChosen={form.members.includes(item.id)}
          onPress={() => change({ members: toggledId(form.members, item.id) })}
        />
      ) : (
        <LessonCard
          lesson={item}
          isChosen={form.lessons.some(({ id }) => id === item.id)}
          onPress={() => change({ lessons: toggled(form.lessons, item, ({ id }) => id) })}
        />
      ),
  };
}
