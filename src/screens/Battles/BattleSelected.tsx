import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Celebration/Confetti';
import { Landed } from '@/components/Celebration/Landed';
import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { useHasCome } from '@/components/Celebration/useHasCome';
import { CountUp } from '@/components/common/CountUp';
import { legible } from '@/components/common/legible';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { vibrate } from '@/platform/vibrate';
import { fanalytics } from '@/services/analytics';
import { currentMemberSelector, profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { BattleTimer } from './BattleTimer';
import { Fault } from './Fault';
import { BattleResultCards } from './result/BattleResultCards';
import { BattleResultHead } from './result/BattleResultHead';
import { battleSelectedConfig } from './result/battleSelectedConfig';
import { Stakes } from './result/Stakes';
import { useReturnMatch } from './result/useReturnMatch';
import { useBattleLook } from './useBattleLook';

/** When the cards are in their places. */
const PLACED_MS = LANDING_MS + 1200;

/** How a battle ended: first who won, then the scores, and then the return match. */
export default function BattleSelected() {
  const { battle } = useParams(ROUTES.APP.BATTLES.SELECTED);
  const { status, opponents, podium, rewards, expireAt } = battle;
  const { t } = useTexts();
  const look = useBattleLook();
  const isStill = useReducedMotion();
  const me = useAppSelector((state) => profileSelector(state) ?? currentMemberSelector(state));
  const { button, fault } = useReturnMatch(battle);
  const isWon = status === BATTLE_STATUS.WIN;
  const isOpen = status === BATTLE_STATUS.WAITING;
  const isSeveral = opponents.length > 1;
  const { view } = battleSelectedConfig[status];
  const hasLanded = useHasCome(isStill ? 0 : LANDING_MS);
  const isPlaced = useHasCome(isStill ? 0 : PLACED_MS);

  useOnFocus(() => {
    fanalytics.logScreenView({ screen_name: view, screen_class: view });
    fanalytics.logEvent('battle_versus', { screen: 'battle_versus', id_section: 'relaunch' });
  }, view);
  useEffect(() => {
    if (hasLanded && !isOpen) vibrate(isWon ? 'success' : 'failure');
  }, [hasLanded, isOpen, isWon]);

  const timer = (on: string, color: string) => (
    <BattleTimer label={t('battle_selected_time_before')} end={expireAt} on={on} color={color} />
  );
  const count = podium.members.filter((player) => player.status !== BATTLE_STATUS.TODO).length;
  return (
    <AppLayout
      {...look.page}
      footColor={colors.white}
      onClose={() => go(ROUTES.APP.BATTLES.HOME)}
      semiButtonConfig={button && { ...button, isHidden: !isPlaced }}
    >
      <View style={styles.page}>
        {isSeveral && isOpen ? (
          <View style={styles.head}>{timer(look.ground, look.title)}</View>
        ) : (
          <BattleResultHead battle={battle} isStill={isStill} />
        )}
        {fault && <Fault text={fault} />}
        <View style={[styles.sheet, isWon && styles.underXp]}>
          {isWon && (
            <Landed isFlying={!isStill} style={styles.edge}>
              <Won xp={hasLanded ? rewards.xp : 0} />
            </Landed>
          )}
          {isSeveral && isOpen && (
            <Title fontSize={20} label={t('battle_selected_multi_counter', { count })} />
          )}
          {me && <BattleResultCards battle={battle} me={me} isStill={isStill} />}
          {isSeveral && <Stakes type={battle.type} />}
          {!isSeveral && isOpen && timer(colors.white, colors.black)}
        </View>
        {isWon && <Confetti top={100} delay={LANDING_MS - 60} isStill={isStill} />}
      </View>
    </AppLayout>
  );
}

/** What the victory has brought. */
function Won({ xp }: { xp: number }) {
  const brand = useBrand();
  const ground = brand((s) => s.battle.backgroundColor.chip, colors.challenge);
  const color = legible(
    brand((s) => s.battle.color.chip, colors.defi),
    ground,
  );
  return (
    <View style={[styles.xp, { backgroundColor: ground }]}>
      <CountUp value={xp} write={(figure) => `+ ${figure} XP`} style={[styles.figure, { color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, overflow: 'hidden' },
  // Under the cross that closes the page.
  head: { paddingTop: 64 },
  sheet: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    flexGrow: 1,
    gap: 20,
    justifyContent: 'center',
    paddingBottom: 24,
    paddingTop: 20,
  },
  underXp: { paddingTop: 44 },
  edge: { position: 'absolute', top: -23 },
  xp: {
    borderRadius: 24,
    minWidth: 120,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  figure: {
    fontFamily: fonts.montserrat,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
});
