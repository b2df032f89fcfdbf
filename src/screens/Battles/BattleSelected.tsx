import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Confetti } from '@/components/Celebration/Confetti';
import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';
import { currentMemberSelector, profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { BattleTimer } from './BattleTimer';
import { BattleResultCards } from './result/BattleResultCards';
import { BattleResultHeader } from './result/BattleResultHeader';
import { battleSelectedConfig } from './result/battleSelectedConfig';
import { Stakes } from './result/Stakes';
import { useRematch } from './result/useRematch';
import { useResultTiming } from './result/useResultTiming';
import { VictoryXp } from './result/VictoryXp';

/** The result of a battle: the winner, then the scores, then a button for a rematch. */
export default function BattleSelected() {
  const { battle } = useParams(ROUTES.APP.BATTLES.SELECTED);
  const { status, opponents, podium, rewards, expireAt } = battle;
  const { t } = useTexts();
  const look = useBattleLook();
  const { isStill, hasLanded, isPlaced } = useResultTiming();
  const me = useAppSelector((state) => profileSelector(state) ?? currentMemberSelector(state));
  const button = useRematch(battle);
  const isWon = status === BATTLE_STATUS.WIN;
  const isOpen = status === BATTLE_STATUS.WAITING;
  const isSeveral = opponents.length > 1;
  const { view } = battleSelectedConfig[status];

  useOnFocus(() => {
    fanalytics.logScreenView(view);
    fanalytics.logEvent('battle_versus', { screen: 'battle_versus', id_section: 'relaunch' });
  }, view);

  const timer = (on: string, color: string) => (
    <BattleTimer label={t('battle_selected_time_before')} end={expireAt} on={on} color={color} />
  );
  const confetti = isWon && <Confetti top={100} delay={LANDING_MS - 60} isStill={isStill} />;
  // Before the end, "lost" stands for members who haven't played.
  const count = podium.members.filter(
    (player) => player.status === BATTLE_STATUS.WAITING || player.status === BATTLE_STATUS.WIN,
  ).length;
  return (
    <AppLayout
      {...look.page}
      bottomColor={colors.white}
      onClose={() => go(ROUTES.APP.BATTLES.HOME)}
      semiButtonConfig={button && { ...button, isHidden: !isPlaced }}
    >
      <View style={[styles.page, isWon && styles.aboveXp]}>
        {/* With reduced motion the confetti stays: draw it behind the text. */}
        {isStill && confetti}
        {isSeveral && isOpen ? (
          <View style={styles.head}>{timer(look.background, look.title)}</View>
        ) : (
          <BattleResultHeader battle={battle} isStill={isStill} />
        )}
        <PageSheet style={[styles.sheet, isWon && styles.underXp]}>
          {isWon && <VictoryXp xp={hasLanded ? rewards.xp : 0} isStill={isStill} />}
          {isSeveral && isOpen && (
            <Title
              fontSize={20}
              label={t('battle_selected_multi_counter', { count })}
              style={styles.count}
            />
          )}
          {me && <BattleResultCards battle={battle} me={me} isStill={isStill} />}
          {isSeveral && <Stakes type={battle.type} />}
          {!isSeveral && isOpen && timer(colors.white, colors.black)}
        </PageSheet>
        {!isStill && confetti}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, overflow: 'hidden' },
  // Keeps the timer below the close button.
  head: { paddingTop: 64 },
  sheet: {
    alignItems: 'center',
    gap: 20,
    justifyContent: 'center',
    paddingBottom: 24,
    paddingTop: 20,
  },
  count: { paddingHorizontal: GUTTER },
  aboveXp: { gap: 36 },
  underXp: { paddingTop: 44 },
});
