import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/common/Button';
import { Outcome } from '@/components/common/Outcome';
import { Sheet } from '@/components/common/Sheet';
import { Text } from '@/components/common/Text';
import { isRight } from '@/components/Quiz/judge';
import { QuestionView } from '@/components/Quiz/QuestionView';
import { useQuestions } from '@/components/Quiz/useQuestions';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { toLesson } from '@/navigation/open/lesson';
import type { Open } from '@/navigation/open/useOpen';
import { type DailyQuestion, questionGenerator } from '@/records/question';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { fonts } from '@/theme/theme';
import { DailyQuestionResult } from './DailyQuestionResult';

type DailyQuestionViewProps = {
  offer: DailyQuestion;
  isVisible: boolean;
  onAnswer: () => void;
  onClose: () => void;
  open: Open;
};

type Stage =
  | 'asked'
  /** The server has the answer: the solution is shown. */
  | 'sent'
  | 'result'
  /** The server doesn't take the answer: nothing is won or lost. */
  | 'refused';

const KEPT = 'common_answers_kept';

/** Today's question in a sheet over Home, then its solution and its reward. */
export function DailyQuestionView({
  offer,
  isVisible,
  onAnswer,
  onClose,
  open,
}: DailyQuestionViewProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [questions] = useState(() => [questionGenerator(offer.question)]);
  const [unsent] = useState(() => {
    const { unsent } = getState().dailyquestion.data;
    return unsent?.idquizz_question === offer.question.idquestion ? unsent : undefined;
  });
  const { asked, isComplete, confirm } = useQuestions(
    questions,
    unsent && { step: 0, isFinal: true, answers: { [unsent.idquizz_question]: unsent.answers } },
  );
  const [stage, setStage] = useState<Stage>('asked');
  const [ending, setFault] = useState<TextKey | undefined>(unsent && KEPT);
  const isKept = useAppSelector((state) => state.dailyquestion.data.unsent !== null);
  // An answer that was pending when the question was closed may have arrived since.
  const fault = ending === KEPT && !isKept ? undefined : ending;
  const isWon = isRight(asked.question, asked.given);

  const submission = useRequest(actions.dailyquestion.dailyQuestionSubmit, {
    answered() {
      setStage('sent');
      // The launch answer contains the new points.
      void dispatch(actions.auth.launch());
    },
    refused() {
      setFault('common_error');
      setStage('refused');
    },
    failed: (failure) => setFault(failureText(failure)),
  });

  const { lesson } = offer.question;
  async function openLesson() {
    if (await open(toLesson, { idlesson: lesson?.idlesson })) onClose();
  }

  function submit() {
    setFault(undefined);
    void submission.send({ idquizz_question: asked.question.id, answers: asked.given });
  }

  function validate() {
    confirm();
    onAnswer();
    submit();
  }

  function mainAction() {
    if (!asked.isFinal) return { label: t('learning_quiz_button_validate'), onPress: validate };
    if (stage === 'refused') return { label: t('common_close'), onPress: onClose };
    if (fault) return { label: t('common_retry'), onPress: submit };
    const label = t(isWon ? 'daily_question_get_xp' : 'daily_question_try_again');
    return { label, onPress: stage === 'result' ? onClose : () => setStage('result') };
  }

  return (
    <Sheet
      isTask
      contentKey={stage === 'result' ? 'result' : 'question'}
      isVisible={isVisible}
      onClose={onClose}
      title={t('popup_title_daily_question')}
      footer={
        <>
          <Outcome text={fault && t(fault)} isGood={fault === KEPT} style={fault && styles.fault} />
          <Button
            {...mainAction()}
            disabled={!isComplete}
            loading={submission.isWaiting}
            style={styles.button}
          />
        </>
      }
    >
      {stage === 'result' ? (
        <DailyQuestionResult
          isWon={isWon}
          xp={offer.xp_earned}
          openLesson={lesson?.idlesson ? openLesson : undefined}
        />
      ) : (
        <>
          <Text style={styles.text}>
            {t('popup_subtitle_daily_question', { count: offer.xp_earned, xp: offer.xp_earned })}
          </Text>
          <Text style={styles.lesson}>{lesson?.title}</Text>
          <QuestionView {...asked} corrects />
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 20 },
  lesson: { fontFamily: fonts.gilroy.bold, fontSize: 15, lineHeight: 20 },
  fault: { paddingBottom: 10 },
  button: { alignSelf: 'stretch' },
});
