import { useBattleLook } from '@/components/Battles/useBattleLook';
import { EmptyState } from '@/components/common/EmptyState';
import { AppLayout } from '@/components/layout/AppLayout';
import { QuestionPage } from '@/components/Quiz/QuestionPage';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import type { OpenBattle } from '@/records/battle';
import { BattleQuizHeader } from './play/BattleQuizHeader';
import { reportStart } from './play/reports';
import { useBattleRun } from './play/useBattleRun';
import { useElapsedSeconds } from './play/useElapsedSeconds';

function Questions(open: OpenBattle) {
  const { page } = useBattleLook();
  const run = useBattleRun(open);
  const seconds = useElapsedSeconds(!run.isSent);
  useOnFocus(() => reportStart(open.battle));
  usePreloadScreens(() => import('./BattleSelected'));
  return (
    <QuestionPage
      {...page}
      run={run}
      header={
        <BattleQuizHeader
          product={open.questions[run.step]?.product}
          seconds={seconds}
          step={run.step + 1}
          count={open.questions.length}
        />
      }
    />
  );
}

/** The questions of a battle, one after the other. */
export default function BattleQuiz() {
  const open = useParams(ROUTES.APP.BATTLES.QUIZ);
  const { t } = useTexts();
  const { page } = useBattleLook();
  if (open.questions.length) return <Questions {...open} />;
  return (
    <AppLayout {...page} onClose={() => back()}>
      <EmptyState text={t('common_gone')} style={{ marginTop: 80 }} />
    </AppLayout>
  );
}
