import { StyleSheet } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { useTexts } from '@/localization/useTexts';
import type { BattleCounts } from '@/records/battleCounts';

export type ListedBattles = Pick<BattleCounts, 'win' | 'total'>;

type BattleFiguresProps = { battles: ListedBattles | undefined; color: string };

/** How many battles somebody has won, and how many sent. */
export function BattleFigures({ battles, color }: BattleFiguresProps) {
  const { t } = useTexts();
  const { win, total } = battles ?? { win: 0, total: 0 };
  return [
    t('battle_player_winBattles', { count: win || 0 }),
    t('battle_player_throwBattles', { count: total || 0 }),
  ].map((text) => (
    <HtmlText key={text} format="markdown" style={[styles.line, { color }]}>
      {text}
    </HtmlText>
  ));
}

const styles = StyleSheet.create({ line: { fontSize: 13, marginTop: 4 } });
