import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { Progress } from '@/components/common/Progress';
import { Text } from '@/components/common/Text';
import { memberChoice } from '@/components/Members/memberChoice';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { ChallengeFrame } from '../frame/ChallengeFrame';
import { useChallengeLook } from '../frame/useChallengeLook';
import { ChosenSection } from '../parts/ChosenSection';
import { Section } from '../parts/Section';
import { lessonRows } from '../steps/lessonRows';
import { steps } from './steps';
import { type Generator, LAST_STEP, useGenerator } from './useGenerator';

function Head({ step }: { step: number }) {
  const { t } = useTexts();
  const { text } = useChallengeLook();
  const progressColor = useBrand()((s) => s.general.progressBar, colors.defi);
  return (
    <>
      <Text style={{ color: text }}>{t('toolbox_generator_create_description')}</Text>
      <Progress
        noTooltip
        height={4}
        progress={(100 * step) / LAST_STEP}
        progressColor={progressColor}
        backgroundColor={colors.white}
      />
    </>
  );
}

function Sent() {
  const { t } = useTexts();
  const close = () => go(ROUTES.APP.TOOLBOX.CHALLENGE.HOME);
  return (
    <ChallengeFrame
      title={t('toolbox_generator_success_title')}
      onClose={close}
      semiButtonConfig={{ label: t('common_close'), action: close }}
    >
      <Text style={styles.sent}>{t('toolbox_generator_success_description')}</Text>
      <Section title={t('toolbox_generator_success_remind')}>
        <Text>{t('toolbox_generator_success_info')}</Text>
      </Section>
    </ChallengeFrame>
  );
}

function teamRows({ build, form, search, change }: Generator, none: string) {
  const rows = memberChoice({
    members: build.members,
    search,
    picked: form.members,
    onPick: (members) => change({ members }),
  });
  const hasNoResult = search !== '' && !rows.data?.length;
  return { ...rows, ...(hasNoResult && { ListFooterComponent: <EmptyState text={none} /> }) };
}

/** Creates a challenge for the team. Earlier choices stay visible above the current step. */
export default function ToolboxChallengeCreate() {
  const { t } = useTexts();
  const generator = useGenerator();
  const { step, edit } = generator;
  if (generator.isSent) return <Sent />;
  const { Panel, button } = steps[step - 1] ?? steps[0];
  const frame = {
    title: t('toolbox_generator_create_title'),
    header: <Head step={step} />,
    onClose: () => back(),
    listKey: String(step),
    semiButtonConfig: {
      label: t(button),
      action: generator.next,
      disabled: !generator.isComplete,
      loading: generator.isSending,
    },
  };
  if (step === 5) {
    return (
      <ChallengeFrame
        {...frame}
        list={teamRows(generator, t('toolbox_generator_empty_members_search'))}
      >
        <Panel wizard={generator} />
      </ChallengeFrame>
    );
  }
  return (
    <ChallengeFrame {...frame} list={lessonRows(generator)}>
      {steps.slice(0, step - 1).map((part, at) => {
        if (!('Chosen' in part)) return null;
        return (
          <ChosenSection key={part.chosen} title={t(part.chosen)} onEdit={() => edit(at + 1)}>
            <part.Chosen wizard={generator} />
          </ChosenSection>
        );
      })}
      <Panel wizard={generator} />
    </ChallengeFrame>
  );
}

const styles = StyleSheet.create({ sent: { marginBottom: 24 } });
