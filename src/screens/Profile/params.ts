import type { Level } from '@/records/level';
import type { RawTrophyWon } from '@/records/stats';

export interface TrophiesParams {
  /** What was won, as the statistics list it. Left out: what the member has won by now. */
  winnedTrophies?: readonly RawTrophyWon[] | undefined;
  /** A shop's trophies, not a member's. */
  isPos?: boolean | undefined;
  /** Those of a colleague, or of the colleague's shop. */
  isSelected?: boolean | undefined;
  /** How the colleague is called. */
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
