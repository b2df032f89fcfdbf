import type { RawSettings } from '../../src/records/settings/raw.ts';
import { type BattleKind, battlesOf, hasPlayed, isOver, kindOf, statusFor } from './battles.ts';
import { DAY } from './dates.ts';
import { takesPart } from './standings.ts';
import type { Battle, Company, Member, Player, Shop } from './types.ts';

/** A colleague, or another shop in a battle between shops. */
export type Rival = Member | Shop;
type BattleType = Battle['type'];

const MAX_RIVALS = { member: 10, pos: 1 };
/** Battles per day that a member may start against the same rival. */
const SAME_RIVAL = 3;
/** Lessons that a member needs before the first battle. */
const MIN_LESSONS = 3;

const LIMITS: Record<BattleKind, { setting: keyof RawSettings; refusal: string }> = {
  versus: { setting: 'battles_versus_limit_daily', refusal: 'KO-DAILY-LIMIT-BATTLE-VERSUS' },
  multiple: { setting: 'battles_multiple_limit_daily', refusal: 'KO-DAILY-LIMIT-BATTLE-MULTIPLE' },
  pos: { setting: 'battles_pos_limit_daily', refusal: 'KO-DAILY-LIMIT-BATTLE-POS' },
};

const isMember = (rival: Rival): rival is Member => 'idmember' in rival;

const plays = (rival: Rival) => (player: Player) =>
  isMember(rival) ? player.idmember === rival.idmember : player.shop === rival.idstore_pos;

function startedToday(battles: Battle[], { idmember }: Member, now: number) {
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  return battles.filter(
    ({ players, created }) => players[0]?.idmember === idmember && created >= midnight,
  );
}

/** All whom a member could challenge: colleagues, or the other shops. */
export function rivalsOf(company: Company, member: Member, type: BattleType): Rival[] {
  const colleagues = company.members.filter((other) => other !== member && takesPart(other));
  if (type === 'member') return colleagues;
  const staffed = new Set(colleagues.map(({ idstore_pos }) => idstore_pos));
  return company.shops.filter(
    ({ idstore_pos }) => idstore_pos !== member.idstore_pos && staffed.has(idstore_pos),
  );
}

/** Why a member can't challenge this rival now; undefined if nothing is in the way. */
export function obstacle(company: Company, member: Member, rival: Rival, now = Date.now()) {
  const type = isMember(rival) ? 'member' : 'pos';
  const isTheirs = plays(rival);
  const shared = battlesOf(company, member.idmember).filter(
    (battle) => battle.type === type && battle.players.some(isTheirs),
  );
  const isUnderWay = (battle: Battle) =>
    !isOver(battle, now) &&
    battle.players.some(
      (player) => !hasPlayed(player, now) && (plays(member)(player) || isTheirs(player)),
    );
  if (shared.some(isUnderWay)) return 'KO-BATTLE-OPPONENTS-WAITING';
  const isForfeited = (battle: Battle) =>
    battle.expires > now - DAY && statusFor(battle, member.idmember, now) === 'no_play';
  if (shared.some(isForfeited)) return 'KO-BATTLE-OPPONENTS-READY';
  if (startedToday(shared, member, now).length >= SAME_RIVAL) return 'KO-DAILY-LIMIT-OPPONENT';
  return undefined;
}

/**
 * Why a member can't start this battle; undefined if nothing is in the way. `count`: the number of
 * rivals asked for, `rivals`: those found.
 */
export function battleFault(
  company: Company,
  member: Member,
  wanted: { type: BattleType; count: number; rivals: Rival[] },
  now: number,
) {
  const { type, count, rivals } = wanted;
  if (count < 1 || count > MAX_RIVALS[type]) return 'KO-COUNT';
  if (rivals.length < count) return 'KO-OPPONENTS';
  if (!takesPart(member) || member.results.length < MIN_LESSONS) return 'KO-FAILED-CREATE';
  const kind = type === 'pos' ? 'pos' : count > 1 ? 'multiple' : 'versus';
  const { setting, refusal } = LIMITS[kind];
  const today = startedToday(company.battles, member, now).filter(
    (battle) => kindOf(battle) === kind,
  );
  if (today.length >= Number(company.settings[setting])) return refusal;
  for (const rival of rivals) {
    const fault = obstacle(company, member, rival, now);
    if (fault) return fault;
  }
  return undefined;
}
