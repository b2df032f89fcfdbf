import { View } from 'react-native';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { toggled } from '@/utils/toggled';
import { LessonCard } from '../parts/LessonCard';
import { OptionRow } from '../parts/OptionRow';
import { Section } from '../parts/Section';
import type { ChoicesMade } from '../wizard/useChoices';
import { SCOPE_INTROS } from './ScopeStep';
import { stepStyles } from './stepStyles';

type ChallengeStep2FormationProps = {
  wizard: Pick<ChoicesMade, 'form' | 'choose' | 'change'> & {
    build: Pick<
      ChoicesMade['build'],
      'scope' | 'settings' | 'isAsking' | 'categories' | 'brands' | 'lessons'
    >;
  };
};

/**
 * The choice of lessons alone, for French shops only: its texts aren't translated. The wizard uses
 * `ScopeStep` instead.
 */
export function ChallengeStep2Formation({ wizard }: ChallengeStep2FormationProps) {
  const { t } = useTexts();
  const { build, form, choose, change } = wizard;
  const isReady = form.categories.length > 0 && form.brands.length > 0 && !build.isAsking;
  return (
    <>
      <Text style={stepStyles.lead}>{t(SCOPE_INTROS[build.scope ?? 'categories'])}</Text>
      <Section title="Choisissez une ou plusieurs categories">
        <OptionRow
          options={build.categories}
          chosen={form.categories}
          onChoose={(id) => choose('categories', id)}
        />
      </Section>
      <Section title="Choisissez une ou plusieurs marque">
        <OptionRow
          options={build.brands.filter(({ isAvailable }) => isAvailable)}
          chosen={form.brands}
          onChoose={(id) => choose('brands', id)}
        />
      </Section>
      <Section title="Gérez votre liste de questions">
        <Text>{build.settings && String(build.settings.min_questions)}</Text>
      </Section>
      {isReady && (
        <View style={{ gap: 14 }}>
          {build.lessons.map((lesson) => (
            <LessonCard
              key={lesson.id}
              lesson={lesson}
              isChosen={form.lessons.some(({ id }) => id === lesson.id)}
              onPress={() => change({ lessons: toggled(form.lessons, lesson, ({ id }) => id) })}
            />
          ))}
        </View>
      )}
    </>
  );
}
