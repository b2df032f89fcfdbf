/** Battles of a member or a shop; the opponent counts are those against the member signed in. */
export type RawBattleCounts = {
  battle_won: number;
  battle_lost: number;
  battle_total: number;
  battle_opponent_won: number;
  battle_opponent_lost: number;
  battle_opponent_total: number;
};
