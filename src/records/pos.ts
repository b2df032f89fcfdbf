import type { Answer } from '@/records/answer';
import { type BattleCounts, battleCounts, type RawBattleCounts } from '@/records/battleCounts';
import { type Colleague, colleagueGenerator } from '@/records/colleague';
import type { User } from '@/records/member';
import type { RawRankedMember } from '@/records/opponent';
import { type PeriodsStats, periodsGenerator, type RawPeriods } from '@/records/stats';
import { isOn, type Loose, list, type OnOff, record } from '@/records/values';

/** A point of sale: one of the company's shops. */
export type RawPos = RawBattleCounts & {
  idstore_pos: number;
  pos: string;
  city: string;
  zipcode: string;
  address: string;
  /** Members can pick the shop only when both are "on". */
  status: OnOff;
  visible: OnOff;
  total_members: number;
  /** How many months of this year the shop has won: its stars. */
  total_pos_year: number;
  xp: number;
  /** Points in the ranking that contains this record; null elsewhere. */
  rank_xp: number | null;
  coins: number;
  rank_store: number;
};

/** A shop's page. */
export type PosAnswer = Answer<{
  pos: RawPos;
  stats: RawPeriods<{ idtrophy: number }>;
  members: RawRankedMember[];
}>;

export type PosListAnswer = Partial<Answer<RawPos[]>>;

export type Pos = {
  id: number;
  name: string;
  /** `label` and `value` are for pickers. */
  label: string;
  value: number;
  city: string | null;
  members_length: number;
  address: string;
  stars: number;
  xp: number;
  rank_xp: number | null;
  coins: number;
  stats: { battle: BattleCounts; ranking: { inStore: number } };
};

export function possGenerator(raw: Loose<RawPos>): Pos {
  const pos = record(raw);
  return {
    id: pos.idstore_pos,
    name: pos.pos,
    label: pos.pos,
    value: pos.idstore_pos,
    city: typeof pos.city === 'string' ? pos.city.trim().toUpperCase() : null,
    members_length: pos.total_members,
    address: pos.address,
    stars: pos.total_pos_year,
    xp: pos.xp,
    rank_xp: pos.rank_xp,
    coins: pos.coins,
    stats: { battle: battleCounts(pos), ranking: { inStore: pos.rank_store } },
  };
}

/** Lists of opponents and rankings hold members or shops. */
export const isShop = <Entry extends User | Pos>(entry: Entry): entry is Extract<Entry, Pos> =>
  'members_length' in entry;

/** The shops that members can pick. */
export function pickablePoss(raw: Loose<RawPos[]>): Pos[] {
  return list(raw)
    .filter(({ status, visible }) => isOn(status) && isOn(visible))
    .map(possGenerator);
}

/** A shop's page: the statistics of all its members replace its battle counts. */
export type PosDetail = Omit<Pos, 'stats'> & { stats: PeriodsStats; members: Colleague[] };

/** Null if one of the answer's three parts is missing: screens need them all. */
export function posDetailGenerator(answer: Loose<PosAnswer>): PosDetail | null {
  const { pos, stats, members } = record(answer?.response);
  if (!pos || !stats || !members) return null;
  return {
    ...possGenerator(pos),
    stats: periodsGenerator(stats),
    members: list(members).map(colleagueGenerator),
  };
}
