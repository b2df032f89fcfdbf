import type { RawTrophyWon } from '@/records/stats';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/** The company's trophies, split into those won and those still to win. */
export function useTrophies(won: readonly RawTrophyWon[]) {
  const all = list(useAppSelector((state) => selectLaunch(state).trophies));
  const ids = new Set(
    won.map((entry) => Number(typeof entry === 'object' ? entry.idtrophy : entry)),
  );
  return { won: all.filter(({ id }) => ids.has(id)), toWin: all.filter(({ id }) => !ids.has(id)) };
}
