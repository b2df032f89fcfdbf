import { challengeBy, notify } from './battleEnds.ts';
import type { Rival } from './challenge.ts';
import { endingOf } from './colleagues.ts';
import { HOUR } from './dates.ts';
import { takesPart } from './standings.ts';
import type { Battle, Company, Member, Player, World } from './types.ts';

/** How many colleagues play for a challenged shop, in turn. */
const SHIFTS = [1, 3];

const playerOf = ({ idmember, idstore_pos }: Member, now: number): Player => ({
  idmember,
  shop: idstore_pos,
  score: 0,
  seconds: 0,
  begun: now,
  answered: null,
});

function opponentsOf(company: Company, rivals: Rival[], round: number): Member[] {
  return rivals.flatMap((rival) => {
    if ('idmember' in rival) return rival;
    const team = company.members.filter(
      (member) => member.idstore_pos === rival.idstore_pos && takesPart(member),
    );
    return team.slice(0, SHIFTS[round % SHIFTS.length]);
  });
}

export function startBattle(
  world: World,
  company: Company,
  member: Member,
  rivals: Rival[],
  type: Battle['type'],
  now: number,
): Battle {
  const earlier = company.battles.filter(
    ({ ending, players }) => ending && players[0]?.idmember === member.idmember,
  );
  const round = earlier.filter((battle) => battle.type === type).length;
  const opponents = opponentsOf(company, rivals, round);
  world.nextId += 1;
  const battle: Battle = {
    idbattle: world.nextId,
    type,
    players: [member, ...opponents].map((player) => playerOf(player, now)),
    created: now,
    expires: now + Number(company.settings.time_waiting_battle) * HOUR,
    questions: Number(company.settings.nb_battle_answers),
    ending: world.endings.shift() ?? endingOf(earlier.length),
    closed: false,
  };
  company.battles.push(battle);
  for (const opponent of opponents)
    notify(world, opponent, battle, challengeBy(member, battle), now);
  return battle;
}
