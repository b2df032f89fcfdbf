import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { SLOW_DOUBLE_TAP_MS, useIsStable } from '@/utils/useIsStable';
import { QuestionView } from './QuestionView';
import type { useQuestions } from './useQuestions';

/**
 * A tap that confirms an unanswered question sooner than this was meant for the previous question.
 */
const UNREAD_MS = 1500;

type QuestionPageProps = {
  run: ReturnType<typeof useQuestions> & { submit: () => void; isSending: boolean };
  /** Header that stays above the question. */
  header: ReactNode;
  backgroundColor: string;
  backgroundImage?: number;
};

/** One question of several, and the button that makes the answer final and then leads on. */
export function QuestionPage({ run, header, ...look }: QuestionPageProps) {
  const { t } = useTexts();
  // A double tap must neither skip the solution nor confirm the next question.
  const isBegun = run.isFinal || run.asked.given.some(Boolean);
  const drawn = `${run.step} ${run.isFinal}`;
  const isSettled = useIsStable(drawn, SLOW_DOUBLE_TAP_MS);
  const isRead = useIsStable(drawn, UNREAD_MS);
  const nextButton = run.isLast
    ? { label: t('learning_quiz_button_submit'), action: run.submit }
    : { label: t('learning_quiz_button_next'), action: run.next };
  const confirmButton = {
    label: t('learning_quiz_button_validate'),
    action: run.confirm,
  };
  return (
    <AppLayout
      {...look}
      bottomColor={colors.white}
      header={header}
      listKey={String(run.step)}
      semiButtonConfig={{
        ...(run.isFinal ? nextButton : confirmButton),
        loading: run.isSending,
        isHidden: !run.isComplete,
        ignoresTaps: !(isBegun ? isSettled : isRead),
      }}
    >
      <PageSheet style={styles.sheet}>
        <View style={styles.question}>
          <QuestionView {...run.asked} corrects />
        </View>
      </PageSheet>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: GUTTER,
    paddingVertical: 20,
  },
  question: { ...column, flexGrow: 1 },
});
