import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FailureState } from '@/components/common/FailureState';
import { Bone, Pulse } from '@/components/common/Pulse';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { ROUTES } from '@/constants/routes';
import { getLesson } from '@/database/lookups';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { quizGenerator } from '@/records/quiz';
import { list } from '@/records/values';
import { fanalytics, toParam } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { colors, fonts } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { LearningQuizRulesMedals } from './LearningQuizRulesMedals';
import { LearningQuizSliderHeader } from './LearningQuizSliderHeader';
import { progressOf } from './savedRun';
import { useQuizOwner } from './useQuizOwner';

const { QUIZ } = ROUTES.APP.LEARNING;

/** Rules and medals of a quiz, shown before it starts or resumes. */
export default function LearningQuizRules() {
  const params = useParams(QUIZ.RULES);
  // The key resets the page: a notification may open another quiz on it.
  return <Rules key={params.idquizz} {...params} />;
}

function Rules({ idquizz, title, page: known, ...whose }: ParamsOf<typeof QUIZ.RULES>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const saved = useAppSelector((state) =>
    state.products.data.savedQuizz.find(({ id }) => id === idquizz),
  );
  const [page, setPage] = useState(saved?.page ?? known ?? null);
  // Some servers omit a 0.
  const attempt = page?.attempt ?? 0;
  const [isKept, setIsKept] = useState(saved !== undefined);
  if (isKept !== (saved !== undefined)) {
    setIsKept(!isKept);
    // The run was sent: count the attempt before the server does.
    if (isKept && page) setPage({ ...page, attempt: attempt + 1 });
  }
  const owner = useQuizOwner(whose, page?.quizz.title ?? title);
  const quiz = useRequest(actions.products.getQuiz, {
    answered: ({ response }) => setPage(response),
    // The quiz no longer exists: don't let members answer it.
    refused: () => setPage(null),
  });
  const { fault } = quiz;
  const load = () => quiz.send({ idquizz: idquizz as number });
  usePreloadScreens(() => import('./LearningQuizQuestions'));
  // Don't request a quiz that was just loaded. After a run, request it for the number of attempts.
  const isNew = useRef(page !== null && page === known);
  useOnFocus(() => {
    if (!isNew.current) void load();
    isNew.current = false;
  });
  // Banners open this page directly: the lesson in the header may not be loaded yet.
  useMount(async () => {
    const { idlesson } = whose;
    if (!idlesson || (await getLesson(idlesson))) return;
    await dispatch(actions.products.getLesson({ idlesson }));
  });

  const questions = page ? quizGenerator(page.quizz).questions : [];
  const isBegun = progressOf(saved, questions) !== undefined;

  function start() {
    if (!page) return;
    go(QUIZ.QUESTIONS, { ...whose, page });
    fanalytics.logEvent('quiz_view', {
      screen: 'view_learning_quiz_remindrule',
      id_lesson: toParam(whose.idlesson),
      id_quiz: String(page.quizz.idquizz),
    });
  }

  return (
    <AppLayout
      backgroundColor={colors.black}
      bottomColor={colors.white}
      header={
        <LearningQuizSliderHeader
          name={owner.name}
          brand={owner.brand}
          pictures={owner.pictures}
          onClose={() => back()}
        />
      }
      semiButtonConfig={{
        label: t(isBegun ? 'learning_quiz_rules_button_save' : 'learning_quiz_rules_button'),
        action: start,
        isHidden: questions.length === 0,
      }}
    >
      <PageSheet style={styles.sheet}>
        <Title label={t('learning_quiz_rules_title')} />
        <Text style={styles.rule}>{t('learning_quiz_rules_description')}</Text>
        {page && (
          <>
            <Text style={styles.attempt}>
              {attempt < 1
                ? t('learning_quiz_rules_first_try')
                : t('learning_quiz_rules_try_count', { count: attempt + 1 })}
            </Text>
            <LearningQuizRulesMedals medals={list(page.medals)} />
          </>
        )}
        {!page && fault && (
          <FailureState
            refusal="common_gone"
            fault={fault}
            onRetry={load}
            isTrying={quiz.isWaiting}
          />
        )}
        {!page && !fault && (
          <Pulse style={styles.pulse}>
            <Bone width={200} height={20} />
            <Bone width="90%" height={130} />
          </Pulse>
        )}
      </PageSheet>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: GUTTER,
    paddingVertical: 28,
  },
  rule: { fontFamily: fonts.gilroy.light, maxWidth: 320, textAlign: 'center' },
  attempt: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 20, textAlign: 'center' },
  pulse: { alignItems: 'center', alignSelf: 'stretch', gap: 20 },
});
