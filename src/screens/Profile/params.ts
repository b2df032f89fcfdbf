import type { Level } from '@/records/level';
import type { RawTrophyWon } from '@/records/stats';

export interface TrophiesParams {
  /** The trophies won. Undefined: those of the signed-in member or their shop. */
  winnedTrophies?: readonly RawTrophyWon[] | undefined;
  /** A shop's trophies, not a member's. */
  isPos?: boolean | undefined;
  /** The trophies are a colleague's, or their shop's. */
  isSelected?: boolean | undefined;
  /** The colleague's name. */
  name?: string | undefined;
}

declare module '@/navigation/params' {
  interface RouteParams {
    profile_view: undefined;
    profile_selected: { idmember: number; idstore_pos: number };
    profile_level: { level: Level };
    trophee_view: TrophiesParams | undefined;
  }
}
