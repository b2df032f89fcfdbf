import { WonXp } from '@/components/Celebration/WonXp';
import { useTextColor } from '@/components/common/useTextColor';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** The XP for a victory, in the company's colours. */
export function VictoryXp({ xp, isStill }: { xp: number; isStill: boolean }) {
  const brand = useBrand();
  const textColor = useTextColor();
  const background = brand((s) => s.battle.backgroundColor.chip, colors.challenge);
  const color = textColor((s) => s.battle.color.chip, colors.defi, background);
  const write = (figure: string) => `+ ${figure} XP`;
  return <WonXp {...{ xp, write, color, isStill }} backgroundColor={background} />;
}
