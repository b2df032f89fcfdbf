import type { ComponentType } from 'react';
import { memberChoice } from '@/components/Members/memberChoice';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { ChallengeFrame } from './frame/ChallengeFrame';
import { useChallengeLook } from './frame/useChallengeLook';
import { DetailsStep } from './steps/DetailsStep';
import { GoalStep } from './steps/GoalStep';
import { lessonRows } from './steps/lessonRows';
import { ParticipantsStep } from './steps/ParticipantsStep';
import { ReviewStep } from './steps/ReviewStep';
import { ScopeStep } from './steps/ScopeStep';
import { StepProgress } from './wizard/StepProgress';
import { type Step, useWizard, type Wizard } from './wizard/useWizard';

type Panel = { Panel: ComponentType<{ wizard: Wizard }>; title: TextKey; button: TextKey };

const steps: Record<Step, Panel> = {
  1: { Panel: GoalStep, title: 'teamchallenge_step1_title', button: 'teamchallenge_step1_button' },
  2: { Panel: ScopeStep, title: 'teamchallenge_step2_title', button: 'teamchallenge_step2_button' },
  3: {
    Panel: DetailsStep,
    title: 'teamchallenge_step3_title',
    button: 'teamchallenge_step3_button',
  },
  4: {
    Panel: ReviewStep,
    title: 'teamchallenge_step4_title',
    button: 'teamchallenge_step4_button',
  },
  5: {
    Panel: ParticipantsStep,
    title: 'teamchallenge_step5_title',
    button: 'teamchallenge_step5_button',
  },
};

/** Sets the team a challenge, in five steps. */
export default function ToolboxChallengeStep() {
  const { t } = useTexts();
  const wizard = useWizard();
  const { step, form, build, change } = wizard;
  const { selection } = useChallengeLook();
  const { Panel, title, button } = steps[step];
  const frame = {
    title: t(title),
    part: t(title),
    header: <StepProgress step={step} />,
    children: <Panel wizard={wizard} />,
    onClose: wizard.close,
    onBack: wizard.goBack,
    listKey: String(step),
    semiButtonConfig: {
      label: t(button),
      action: wizard.next,
      disabled: !wizard.isComplete,
      isSending: wizard.isSending,
      ignoresTaps: !wizard.isSettled,
    },
  };
  if (step < 5) return <ChallengeFrame {...frame} list={lessonRows(wizard)} />;
  const team = memberChoice({
    members: build.members,
    picked: form.members,
    onPick: (members) => change({ members }),
    color: selection,
  });
  return <ChallengeFrame {...frame} list={team} />;
}
