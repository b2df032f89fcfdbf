import { LearningProgressQuiz } from '@/components/Quiz/LearningProgressQuiz';
import { QuestionPage } from '@/components/Quiz/QuestionPage';
import { ROUTES } from '@/constants/routes';
import { back, leave } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useInterceptBack } from '@/navigation/useInterceptBack';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { colors } from '@/theme/theme';
import { LearningQuizSliderHeader } from './LearningQuizSliderHeader';
import { useQuizOwner } from './useQuizOwner';
import { useQuizRun } from './useQuizRun';

const { QUIZ, VIDEO } = ROUTES.APP.LEARNING;

/** The questions of a quiz, one after the other. */
export default function LearningQuizQuestions() {
  const params = useParams(QUIZ.QUESTIONS);
  // The key resets the page for another quiz.
  return <Run key={params.page.quizz.idquizz} {...params} />;
}

function Run(params: ParamsOf<typeof QUIZ.QUESTIONS>) {
  const { page, challenge, idcollection } = params;
  const owner = useQuizOwner(params, page.quizz.title);
  const run = useQuizRun(params);
  usePreloadScreens(() => import('./LearningQuizResult'));
  useInterceptBack();
  const { lesson, brand } = run.asked.question.metadata ?? {};

  function close() {
    run.keep();
    if (challenge || idcollection) back();
    else leave(QUIZ.QUESTIONS, QUIZ.RULES, VIDEO);
  }

  return (
    <QuestionPage
      run={run}
      backgroundColor={colors.black}
      header={
        <LearningQuizSliderHeader
          name={challenge ? (lesson ?? page.quizz.title) : owner.name}
          brand={challenge ? brand : owner.brand}
          pictures={challenge ? [challenge.picture ?? ''].filter(Boolean) : owner.pictures}
          onClose={close}
        >
          <LearningProgressQuiz currentStep={run.step + 1} steps={run.questions.length} />
        </LearningQuizSliderHeader>
      }
    />
  );
}
