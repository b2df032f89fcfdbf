/*
 * Runs a member's battles: opening one, submitting the answers and listing them. Opening stamps
 * the player's begun time, and submitting measures the elapsed time from that stamp, so opening
 * has to come first. A submit checks the status, grades the answers, writes the result into the
 * player entry, and then passes the changed battle on before the reply is built from it.
 */
import { rawBattle } from '../answers/battle.ts';
import { keyPoints } from '../answers/keyPoints.ts';
import { rawMember } from '../answers/member.ts';
import { integer, oneOf, optional, orEmpty } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { answersField } from '../http/quizFields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { grade } from '../world/attempts.ts';
import { closeBattles } from '../world/battleEnds.ts';
import { battlesOf, questionsOf, statusFor } from '../world/battles.ts';
import { answerBattle } from '../world/colleagues.ts';
import { seconds } from '../world/dates.ts';
import { memberById } from '../world/lookups.ts';
import { markRead } from '../world/notices.ts';
import { standings } from '../world/standings.ts';
import type { Battle, Company, Member } from '../world/types.ts';

const idnotification = optional(orEmpty(integer));

/**
 * Searches the battles of this member, and the member must also be among the players; either
 * failure gives the same refusal. The player entry is the one inside the battle, not a copy,
 * because handOut and submit write to it.
 */
function battleOf(company: Company, member: Member, idbattle: number) {
  const battle = battlesOf(company, member.idmember).find((entry) => entry.idbattle === idbattle);
  const player = battle?.players.find((entry) => entry.idmember === member.idmember);
  if (!battle || !player) throw new Refusal('KO-BATTLE-UNKNOWN');
  return { battle, player };
}

/** Returns a battle with its questions, and starts the member's time. */
export function handOut(company: Company, member: Member, { idbattle }: Pick<Battle, 'idbattle'>) {
  const { battle, player } = battleOf(company, member, idbattle);
  // Submit subtracts this stamp from its own time, so it has to be set by the time the questions
  // go out.
  player.begun = Date.now();
  return {
    battle: rawBattle(company, battle, member, standings(company)),
    questions: questionsOf(company, battle),
  };
}

export const battleRoutes: Route[] = [
  memberRoute(
    '/Battles/getV2',
    { idbattle: integer, idnotification },
    (body, { company, member }) => {
      markRead(member, body.idnotification);
      return { response: handOut(company, member, body) };
    },
  ),
  memberRoute(
    '/Battles/submit',
    { idbattle: integer, answers: optional(answersField), idnotification },
    ({ idbattle, answers = new Map() }, { world, company, member }) => {
      const { battle, player } = battleOf(company, member, idbattle);
      const now = Date.now();
      // The status is checked before anything is written, so a refused submit leaves the player
      // entry as it was.
      const status = statusFor(battle, member.idmember, now);
      if (status === 'no_play') throw new Refusal('KO-BATTLE-EXPIRED');
      if (status !== 'waiting') throw new Refusal('KO-BATTLE-PLAYED');
      // At least 1, so a result of 0 for an immediate submit is stored as 1.
      const time = Math.max(1, seconds(now - player.begun));
      const { right } = grade(questionsOf(company, battle), answers, time);
      // Written first, so that the calls below and the reply work on a battle that already holds
      // this score.
      Object.assign(player, { score: right, seconds: time, answered: now });
      // An id that matches no member counts as not here, through the fallback to false.
      answerBattle(battle, (id) => memberById(company, id)?.isHere ?? false, now);
      closeBattles(world, company, now);
      return {
        response: {
          battle: rawBattle(company, battle, member, standings(company)),
          member: rawMember(company, member),
        },
      };
    },
  ),
  memberRoute(
    '/Battles/getListV2',
    {
      ...pageFields,
      idnotification,
      type: oneOf('all', 'won', 'lost', 'finish', 'waiting'),
    },
    ({ type, ...wanted }, { company, member }) => {
      const { offset, limit } = pageOf(wanted);
      const now = Date.now();
      const found = battlesOf(company, member.idmember).filter((battle) => {
        const status = statusFor(battle, member.idmember, now);
        // A battle with status 'no_play' appears under 'lost' as well as 'all', because no other
        // filter value would show it.
        return type === 'all' || status === type || (type === 'lost' && status === 'no_play');
      });
      // Worked out once for the whole page rather than again for each battle.
      const table = standings(company);
      return {
        member_key_points: keyPoints(company, member),
        response: {
          battles: found
            .toSorted((one, other) => other.created - one.created)
            .slice(offset, offset + limit)
            .map((battle) => rawBattle(company, battle, member, table)),
          member: rawMember(company, member),
          total: found.length,
          offset,
          limit,
        },
      };
    },
  ),
];
