import { WonXp } from '@/components/Celebration/WonXp';
import { legible } from '@/components/common/legible';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What a victory brings, in the company's colours for it. */
export function VictoryXp({ xp, isStill }: { xp: number; isStill: boolean }) {
  const brand = useBrand();
  const ground = brand((s) => s.battle.backgroundColor.chip, colors.challenge);
  const color = legible(
    brand((s) => s.battle.color.chip, colors.defi),
    ground,
  );
  const write = (figure: string) => `+ ${figure} XP`;
  return <WonXp {...{ xp, write, color, isStill }} backgroundColor={ground} />;
}
