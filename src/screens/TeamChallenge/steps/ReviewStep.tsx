import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { TeamChallengeBanner } from '@/components/molecules/TeamChallengeBanner';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { ChosenSection } from '../parts/ChosenSection';
import type { ChallengeForm } from '../wizard/form';
import type { Wizard } from '../wizard/useWizard';
import { AbandonButton } from './AbandonButton';
import { ChosenScope } from './ChosenScope';

/** The challenge as the server will list it for the team. */
function useDraft({ name, description, image, day }: ChallengeForm) {
  const author = useAppSelector(profileSelector);
  const [now] = useState(Date.now);
  return {
    title: name,
    description,
    picture: image?.picture ?? '',
    start_date: new Date(now).toISOString(),
    // Add calendar days: with summer time, a day can have 23 or 25 hours.
    end_date: addDays(now, day).toISOString(),
    create_member: {
      idmember: author?.id ?? 0,
      firstname: author?.firstname ?? '',
      lastname: author?.lastname ?? '',
    },
  };
}

/** All choices, each with a button to edit it. */
export function ReviewStep({ wizard }: { wizard: Wizard }) {
  const { t } = useTexts();
  const draft = useDraft(wizard.form);

  const headed = (title: TextKey, step: 1 | 2 | 3) => ({
    title: t(title),
    onEdit: () => wizard.edit(step),
  });

  return (
    <>
      <ChosenSection {...headed('teamchallenge_step4_sectiongoal', 1)}>
        <Text style={styles.description}>{wizard.form.description}</Text>
      </ChosenSection>
      <ChosenSection {...headed('teamchallenge_step4_sectionparam', 2)}>
        <ChosenScope wizard={wizard} />
      </ChosenSection>
      <ChosenSection {...headed('teamchallenge_step4_sectionconf', 3)}>
        <TeamChallengeBanner challenge={draft} style={styles.card} />
      </ChosenSection>
      <View style={styles.end}>
        <AbandonButton />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  description: { lineHeight: 22 },
  card: { height: 240 },
  // Room for the shadow of the button.
  end: { paddingBottom: 16 },
});
