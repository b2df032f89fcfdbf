import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/localization/texts/types';
import { AuthTemplate } from '@/screens/Auth/frame/AuthTemplate';
import { useOpenAccount } from '@/screens/Auth/useOpenAccount';
import { useIgnoreEarlyPress } from '@/utils/useIgnoreEarlyPress';
import type { Step } from './stepsOf';
import type { Wizard } from './useWizard';

/** The steps' names, for the button of the previous step. */
const names: Partial<Record<Step, TextKey>> = {
  identity: 'auth_step_identity',
  credentials: 'auth_step_credentials',
  other_society: 'auth_step_societies',
  avatar: 'auth_step_avatar',
  pseudo: 'auth_step_pseudo',
};

interface StepFrameProps {
  wizard: Wizard;
  title: string;
  /** Text under the title, which may be written in Markdown. */
  description?: string;
  /** Label of the button. By default it names the next step. */
  label?: string;
  isReady?: boolean;
  isWaiting?: boolean;
  /** Error message, shown above the button so that the fields don't move. */
  fault?: TextKey | null | false;
  /** By default, goes to the next step. */
  onNext?: () => void;
  skip?: { label: string; action: () => void };
  children?: ReactNode;
}

/** What all steps look like. */
export function StepFrame({ wizard, title, description, ...props }: StepFrameProps) {
  const { isReady = true, isWaiting = false, onNext = goOn, skip, children } = props;
  const { t, company, step, nextStep, progress, isSettled, next, goBack } = wizard;
  const { report, shopWord, submission } = wizard;
  // On all steps, as the member may go back while the form is being sent.
  const fault = submission.fault || props.fault;
  const openAccount = useOpenAccount();
  const unlessEarly = useIgnoreEarlyPress(isSettled);
  const name = nextStep && names[nextStep];
  const label = t('auth_next_step', { step: name ? t(name) : shopWord });

  function goOn() {
    report();
    next();
  }

  return (
    <View style={[styles.step, !isSettled && styles.settling]}>
      <AuthTemplate
        customization={company?.settings}
        progress={progress}
        logoSize="small"
        titleConfig={{ label: title }}
        descriptionConfig={description ? { subContent: description } : openAccount}
        buttonConfig={{
          label: props.label ?? label,
          action: unlessEarly(() => {
            submission.clearFault();
            onNext();
          }),
          disabled: !isReady,
        }}
        alternativeLinkConfig={skip && { ...skip, action: unlessEarly(skip.action) }}
        fault={fault ? t(fault) : undefined}
        goBack={goBack}
        isSending={submission.isWaiting}
        loading={isWaiting}
        form={
          // Without a key, React would reuse one step's fields for the next.
          <View key={step} style={styles.fields}>
            {children}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  fields: { gap: 12 },
  // A double tap on the previous step's button must not skip this step.
  settling: { pointerEvents: 'none' },
});
