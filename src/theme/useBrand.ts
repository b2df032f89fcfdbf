import { useSelector } from 'react-redux';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { companyOf, settingsOf } from '@/state/auth/companyView';

type State = Parameters<typeof companyOf>[0];

/** Picks a value of the company, or the fallback. */
export type Brand = <V, F>(pick: (settings: StoreSettings) => V, fallback: F) => NonNullable<V> | F;

export function brandOf(settings: StoreSettings | null | undefined): Brand {
  return (pick, fallback) => (settings && pick(settings)) || fallback;
}

/**
 * Returns the company's colours and pictures, which may change while the app runs.
 *
 *     const brand = useBrand();
 *     brand((s) => s.general.buttons.primary.backgroundColor, colors.defi)
 *     brand((s) => s.battle.images.versus, pictures.battles.versus)
 */
export function useBrand(): Brand {
  return brandOf(useSelector((state: State) => settingsOf(companyOf(state).settings)));
}
