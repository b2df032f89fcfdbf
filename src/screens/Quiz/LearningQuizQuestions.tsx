import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { LearningProgressQuiz } from '@/components/Quiz/LearningProgressQuiz';
import { QuestionView } from '@/components/Quiz/QuestionView';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, leave } from '@/navigation/navigate';
import { useNextScreens } from '@/navigation/useNextScreens';
import { useParams } from '@/navigation/useParams';
import { colors } from '@/theme/theme';
import { LearningQuizSliderHeader } from './LearningQuizSliderHeader';
import { useQuizOwner } from './useQuizOwner';
import { useQuizRun } from './useQuizRun';

const { QUIZ, VIDEO } = ROUTES.APP.LEARNING;

/** The questions of a quiz, one after the other. */
export default function LearningQuizQuestions() {
  const params = useParams(QUIZ.QUESTIONS);
  const { page, challenge, idcollection } = params;
  const { t } = useTexts();
  const owner = useQuizOwner(params, page.quizz.title);
  const run = useQuizRun(params);
  useNextScreens(() => import('./LearningQuizResult'));
  const { asked, isLast } = run;
  const { lesson, brand } = asked.question.metadata ?? {};

  function close() {
    run.keep();
    if (challenge || idcollection) back();
    else leave(QUIZ.QUESTIONS, QUIZ.RULES, VIDEO);
  }

  const way = isLast
    ? { label: t('learning_quiz_button_submit'), action: run.submit }
    : { label: t('learning_quiz_button_next'), action: run.next };
  const validation = { label: t('learning_quiz_button_validate'), action: run.confirm };

  return (
    <AppLayout
      backgroundColor={colors.black}
      footColor={colors.white}
      header={
        <LearningQuizSliderHeader
          name={challenge ? lesson : owner.name}
          brand={challenge ? brand : owner.brand}
          pictures={challenge ? [challenge.picture ?? ''].filter(Boolean) : owner.pictures}
          onClose={close}
        >
          <LearningProgressQuiz currentStep={run.step + 1} steps={run.questions.length} />
        </LearningQuizSliderHeader>
      }
      listKey={String(run.step)}
      semiButtonConfig={{
        ...(asked.isFinal ? way : validation),
        loading: run.isSending,
        isHidden: !run.isComplete,
      }}
    >
      <View style={styles.sheet}>
        <View style={styles.question}>
          <QuestionView {...asked} corrects />
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    flexGrow: 1,
    paddingHorizontal: GUTTER,
    paddingVertical: 20,
  },
  question: { alignSelf: 'center', maxWidth: WIDEST, width: '100%' },
});
