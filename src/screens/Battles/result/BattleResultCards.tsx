import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { Image } from '@/components/common/Image';
import { BATTLE_STATUS } from '@/constants/enums';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { Battle } from '@/records/battle';
import type { User } from '@/records/member';
import { pictures } from '@/theme/pictures';
import { useBrand } from '@/theme/useBrand';
import { BattleUserResultCard, type PlayerResult } from './BattleUserResultCard';
import { playersOf } from './players';

type BattleResultCardsProps = { battle: Battle; me: User; isStill: boolean };

/** The players' cards. They appear after the result; then the winner's card moves up. */
export function BattleResultCards({ battle, me, isStill }: BattleResultCardsProps) {
  const versus = useBrand()((s) => s.battle.images.versus, pictures.battles.versus);
  const window = useWindowDimensions().width;
  const isOpen = battle.status === BATTLE_STATUS.WAITING;
  const isDuel = battle.opponents.length <= 1;
  const players = playersOf(battle, me);
  // Two cards and the sign between them fill the width of a phone.
  const width = isDuel ? Math.min(150, (window - 120) / 2) : 118;
  const start = battle.status === BATTLE_STATUS.WIN ? LANDING_MS : 500;
  const moved = (move: keyof typeof moves) =>
    !isOpen && !isStill && [moves[move], { animationDelay: `${start}ms` as const }];
  const card = (player: PlayerResult) => (
    <AnimatedView
      key={player.id}
      style={[
        !isOpen && styles[player.isWinner ? 'winner' : 'loser'],
        moved(player.isWinner ? 'winner' : 'loser'),
      ]}
    >
      <BattleUserResultCard
        player={player}
        questions={battle.nbquestions}
        isOpen={isOpen}
        width={width}
      />
    </AnimatedView>
  );
  if (!isDuel) {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.several}
        style={styles.row}
      >
        {players.map(card)}
      </ScrollView>
    );
  }
  const [own, opponent] = players;
  return (
    <View style={[styles.duel, !isOpen && styles.moving]}>
      {own && card(own)}
      {!isOpen && (
        <AnimatedView style={moved('versus')}>
          <Image source={versus} contentFit="contain" style={styles.versus} />
        </AnimatedView>
      )}
      {!isOpen && opponent && card(opponent)}
    </View>
  );
}

/** How far the winner's card moves up, and the others down. */
const RISE = 16;

const styles = StyleSheet.create({
  duel: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 10,
    justifyContent: 'center',
  },
  moving: { paddingVertical: RISE },
  row: { alignSelf: 'stretch', flexGrow: 0 },
  several: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 14,
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: RISE + 20,
  },
  versus: { height: 64, width: 64 },
  winner: { transform: [{ translateY: -RISE }] },
  loser: { transform: [{ translateY: RISE }] },
});

/** The cards appear side by side, pause, and move to their places. */
const toPlace = (translateY: number) =>
  ({
    animationDuration: '1200ms',
    animationFillMode: 'backwards',
    animationName: {
      '0%': { opacity: 0, transform: [{ translateY: 0 }, { scale: 0.6 }] },
      '30%': { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] },
      '65%': { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] },
      '100%': { opacity: 1, transform: [{ translateY }, { scale: 1 }] },
    },
    animationTimingFunction: 'ease-out',
  }) as const;

const moves = keyframes({
  winner: toPlace(-RISE),
  loser: toPlace(RISE),
  versus: toPlace(0),
});
