import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { RoundedIcon } from '@/components/common/RoundedIcon';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { pictures } from '@/theme/pictures';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { duration } from '../duration';

export interface PlayerResult {
  id: number;
  name: string;
  avatar: string | null | undefined;
  score: number;
  seconds: number;
  isWinner: boolean;
  hasPlayed: boolean;
}

type BattleUserResultCardProps = {
  player: PlayerResult;
  /** Number of questions in the battle. */
  questions: number;
  /** Other players haven't played yet. */
  isOpen: boolean;
  width: number;
};

/** A player's score and time. The winner gets a cup. */
export function BattleUserResultCard({ player, width, ...battle }: BattleUserResultCardProps) {
  const { questions, isOpen } = battle;
  const { name, avatar, score, seconds, isWinner, hasPlayed } = player;
  const isLoser = !isWinner && !isOpen;
  return (
    <View style={[styles.card, isLoser ? styles.flat : styles.raised, { width }]}>
      {isWinner && <Cup />}
      <Avatar normalSize size={61} source={avatar} />
      <Text oneLine style={styles.name}>
        {name}
      </Text>
      <View style={[styles.score, !hasPlayed && styles.pale]}>
        <Text style={styles.right}>{String(score)}</Text>
        <Text style={styles.slash}>/</Text>
        <Text style={styles.all}>{String(questions)}</Text>
      </View>
      <Text style={[styles.time, !hasPlayed && styles.pale]}>{duration(seconds)}</Text>
    </View>
  );
}

function Cup() {
  const own = useBrand()((s) => s.battle.icons.win, null);
  return (
    <RoundedIcon
      size={own ? 50 : 46}
      isSmallIcon={!own}
      withFilter={false}
      source={own ?? pictures.battles.cup}
      backgroundColor={own ? undefined : colors.battle}
      style={styles.cup}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: 20,
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 16,
  },
  raised: { backgroundColor: colors.white, boxShadow: theme.shadow },
  flat: { backgroundColor: shades.sunk },
  cup: { position: 'absolute', right: -14, top: -18, zIndex: 1 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 15 },
  score: { alignItems: 'center', flexDirection: 'row' },
  pale: { opacity: 0.5 },
  right: { fontFamily: fonts.montserrat, fontSize: 28, lineHeight: 34, marginBottom: 16 },
  slash: { fontFamily: fonts.montserrat, fontSize: 25 },
  all: { fontFamily: fonts.montserrat, fontSize: 28, lineHeight: 34, marginTop: 16 },
  time: { color: colors.grey, fontFamily: fonts.gilroy.light, fontSize: 14 },
});
