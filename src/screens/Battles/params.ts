import type { BattleMode } from '@/constants/enums';
import type { Battle, OpenBattle } from '@/records/battle';
import type { OpponentChoice } from '@/records/opponentChoice';

interface Challenge {
  mode?: BattleMode | undefined;
  opponents: readonly OpponentChoice[];
  /** For usage reports: whether the member chose the opponents or drew them at random. */
  type: 'selected' | 'random';
}

declare module '@/navigation/params' {
  interface RouteParams {
    battle_search: { mode?: BattleMode | undefined };
    battle_players: { mode?: BattleMode | undefined };
    battle_view: Challenge;
    battle_quiz: OpenBattle;
    battle_versus: { battle: Battle };
    battle_request: { battle: Battle };
  }
}
