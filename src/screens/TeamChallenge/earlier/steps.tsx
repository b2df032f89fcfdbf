import type { ComponentType } from 'react';
import { Input } from '@/components/common/Input';
import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import { memberName } from '@/components/Members/memberName';
import { useTexts } from '@/localization/useTexts';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { AllMembers } from '../parts/AllMembers';
import { NumberSlider } from '../parts/NumberSlider';
import { OptionRow } from '../parts/OptionRow';
import { Section } from '../parts/Section';
import { TextSection } from '../parts/TextSection';
import { ChosenScope } from '../steps/ChosenScope';
import { GoalStep } from '../steps/GoalStep';
import type { Generator } from './useGenerator';

type Part = ComponentType<{ wizard: Generator }>;

const Goal: Part = ({ wizard }) => (
  <>
    <Section title={useTexts().t('toolbox_generator_title_goal')} />
    <GoalStep wizard={wizard} />
  </>
);

const ChosenGoal: Part = ({ wizard: { form } }) => {
  const goals = useAppSelector((state) => state.challenges.data.goals);
  return <Text>{goals?.find(({ idachievement }) => idachievement === form.goal)?.title}</Text>;
};

/** Choice of categories and brands. Their lessons follow as rows of the page. */
const Scope: Part = ({ wizard: { build, form, choose } }) => {
  const { t } = useTexts();
  if (!build.settings) return <RequestState {...build} />;
  const isEmpty = build.categories.length + build.brands.length === 0;
  return (
    <>
      <Section title={t('toolbox_generator_title_perimeter')}>
        {isEmpty && <Text>{t('toolbox_generator_title_perimeter_empty')}</Text>}
      </Section>
      <Section title={t('toolbox_generator_cat_category')}>
        <OptionRow
          options={build.categories}
          chosen={form.categories}
          onChoose={(id) => choose('categories', id)}
        />
      </Section>
      <Section title={t('toolbox_generator_cat_brands')}>
        <OptionRow
          options={build.brands.filter(({ isAvailable }) => isAvailable)}
          chosen={form.brands}
          onChoose={(id) => choose('brands', id)}
        />
      </Section>
      {build.scope === 'trainings' && <Section title={t('toolbox_generator_cat_model')} />}
    </>
  );
};

const Duration: Part = ({ wizard: { form, change } }) => {
  const title = useTexts().t('toolbox_generator_title_duration');
  return (
    <Section title={title}>
      <NumberSlider
        from={5}
        to={30}
        label={title}
        value={form.day}
        onChange={(day) => change({ day })}
      />
    </Section>
  );
};

const ChosenDuration: Part = ({ wizard: { form } }) => (
  <Text>{`${form.day} ${useTexts().t('toolbox_generator_delai_type')}`}</Text>
);

const Name: Part = ({ wizard: { form, change } }) => {
  const { t } = useTexts();
  return (
    <TextSection
      title={t('toolbox_generator_name')}
      placeholder={t('toolbox_generator_name_placeholder')}
      value={form.name}
      onChange={(name) => change({ name })}
    />
  );
};

const ChosenName: Part = ({ wizard: { form } }) => <Text>{form.name}</Text>;

/** Options above the colleagues, who follow as rows of the page. */
const Participants: Part = ({ wizard }) => {
  const { t } = useTexts();
  return (
    <>
      <AllMembers
        wizard={wizard}
        title={t('toolbox_generator_title_members')}
        label={t('toolbox_generator_checkbox_members')}
        none={{
          text: t('toolbox_generator_empty_members'),
          action: { label: t('toolbox_generator_back'), onPress: () => wizard.edit(4) },
        }}
      />
      <Input
        kind="search"
        icon="search"
        aria-label={t('common_search')}
        color={colors.profil}
        backgroundColor={colors.tags}
        value={wizard.search}
        onChangeText={wizard.setSearch}
      />
    </>
  );
};

const ChosenParticipants: Part = ({ wizard: { build, form } }) => (
  <Text>
    {build.members
      .filter(({ id }) => form.members.includes(id))
      .map(memberName)
      .join(', ')}
  </Text>
);

const Description: Part = ({ wizard: { form, change } }) => (
  <TextSection
    isTextarea
    title={useTexts().t('teamchallenge_step3_sectiondescritpion')}
    value={form.description}
    onChange={(description) => change({ description })}
  />
);

/** For each step: its content, its button, and how its result appears above later steps. */
export const steps = [
  {
    Panel: Goal,
    button: 'toolbox_challenge_create_button_step_1',
    Chosen: ChosenGoal,
    chosen: 'toolbox_generator_title_goal_completed',
  },
  {
    Panel: Scope,
    button: 'toolbox_challenge_create_button_step_2',
    Chosen: ChosenScope,
    chosen: 'toolbox_generator_title_perimeter_completed',
  },
  {
    Panel: Duration,
    button: 'toolbox_challenge_create_button_step_3',
    Chosen: ChosenDuration,
    chosen: 'toolbox_generator_title_duration_completed',
  },
  {
    Panel: Name,
    button: 'toolbox_challenge_create_button_step_4',
    Chosen: ChosenName,
    chosen: 'toolbox_generator_name_completed',
  },
  {
    Panel: Participants,
    button: 'toolbox_challenge_create_button_step_5',
    Chosen: ChosenParticipants,
    chosen: 'toolbox_generator_title_members_completed',
  },
  { Panel: Description, button: 'toolbox_challenge_create_button_step_6' },
] as const;
