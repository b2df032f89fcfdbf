import { useBattleLook } from '@/components/Battles/useBattleLook';
import { AppLayout } from '@/components/layout/AppLayout';
import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { profileSelector, selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useMount } from '@/utils/useMount';
import { BattleCardUnauthorized } from './tab/BattleCardUnauthorized';
import { reportFilter } from './tab/BattleFilters';
import { BattleHeader } from './tab/BattleHeader';
import { Battles } from './tab/Battles';
import { BattleUnauthorized, LESSONS } from './tab/BattleUnauthorized';

/** The battles tab. It is locked for anonymous members and for those with too few lessons. */
export default function BattleList() {
  const { page } = useBattleLook();
  const dispatch = useAppDispatch();
  const isAnonymous = useAppSelector(
    (state) => profileSelector(state)?.type === PROFILE_MODE.ANONYMOUS,
  );
  // Counts all completed lessons, even those without a medal.
  const lessons = useAppSelector((state) => selectLaunch(state).medals.length);
  useOnFocus(() => reportFilter('all'));
  useMount(() => dispatch(actions.battle.removeNotification()));

  if (!isAnonymous && lessons >= LESSONS) return <Battles />;
  return (
    <AppLayout {...page}>
      <BattleHeader />
      {isAnonymous ? (
        <BattleCardUnauthorized onProfile={() => go(ROUTES.APP.PROFILE.SETTINGS)} />
      ) : (
        <BattleUnauthorized lessons={lessons} />
      )}
    </AppLayout>
  );
}
