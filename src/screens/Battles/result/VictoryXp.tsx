import { WonXp } from '@/components/Celebration/WonXp';
import { useInk } from '@/components/common/useInk';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What a victory brings, in the company's colours for it. */
export function VictoryXp({ xp, isStill }: { xp: number; isStill: boolean }) {
  const brand = useBrand();
  const ink = useInk();
  const ground = brand((s) => s.battle.backgroundColor.chip, colors.challenge);
  const color = ink((s) => s.battle.color.chip, colors.defi, ground);
  const write = (figure: string) => `+ ${figure} XP`;
  return <WonXp {...{ xp, write, color, isStill }} backgroundColor={ground} />;
}
