type BattleRewardCode =
  | 'BATTLE_VICTORY'
  | 'BATTLE_DEFEAT'
  | 'BATTLE_MEMBERS_VICTORY'
  | 'BATTLE_MEMBERS_DEFEAT'
  | 'BATTLE_POS_VICTORY'
  | 'BATTLE_POS_DEFEAT';

/** What a battle brings, by its kind and outcome. */
export type RawBattleRewards = Record<BattleRewardCode, { xp: number }>;
