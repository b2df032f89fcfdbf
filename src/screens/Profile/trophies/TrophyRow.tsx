import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Text } from '@/components/common/Text';
import type { Trophy } from '@/records/trophy';
import { colors, fonts } from '@/theme/theme';
import { TrophyCard } from './TrophyCard';

type TrophyRowProps = { trophy: Trophy; isWon: boolean; index: number };

/** A trophy with what it takes to win it. */
export function TrophyRow({ trophy, isWon, index }: TrophyRowProps) {
  return (
    <Card horizontal backgroundColor={colors.white} style={styles.row}>
      <TrophyCard isDetail trophy={trophy} isWon={isWon} index={index} />
      <View style={styles.words}>
        <Text style={styles.name}>{trophy.name}</Text>
        <Text style={styles.text}>{trophy.descriptions.lock}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 15, padding: 15 },
  words: { flex: 1, gap: 5 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22 },
  text: { fontSize: 14, lineHeight: 19 },
});
