/*
 * Lets a member find rivals and start a battle against them. The routes either list candidates
 * with a search or draw some at random, and creating a battle checks the chosen ids before it
 * starts anything. A new battle goes straight through handOut, so its creator's time begins in the
 * same request.
 */
import { rawCandidates } from '../answers/candidates.ts';
import { integer, integers, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { battleFault, obstacle, type Rival, rivalsOf } from '../world/challenge.ts';
import { holds } from '../world/lookups.ts';
import { startBattle } from '../world/newBattle.ts';
import { shuffled } from '../world/seededRandom.ts';
import type { Company } from '../world/types.ts';
import { handOut } from './battles.ts';

/**
 * The ids in a request don't say which kind of rival they mean, so they are matched within the
 * rivals of the requested type.
 */
const idOf = (rival: Rival) => ('idmember' in rival ? rival.idmember : rival.idstore_pos);

const nameOf = (rival: Rival) =>
  'idmember' in rival ? `${rival.firstname} ${rival.lastname} ${rival.username}`.trim() : rival.pos;

/**
 * French order keeps accented letters beside plain ones: "Élodie" comes before "Fabien", where a
 * plain string comparison would put it after "Zoé".
 */
const inOrder = new Intl.Collator('fr').compare;

/**
 * Falls back to an empty text, so that a search never matches the word "undefined".
 */
const cityOf = ({ shops }: Company, { idstore_pos }: Rival) =>
  shops.find((shop) => shop.idstore_pos === idstore_pos)?.city ?? '';

const common = {
  idnotification: optional(orEmpty(integer)),
  idstore_pos: optional(orEmpty(integer)),
};

export const challengeRoutes: Route[] = [
  memberRoute(
    '/Battles/build',
    {
      ...common,
      ...pageFields,
      opponents: optional(integers),
      search: optional(text),
      type: oneOf('pos', 'team', 'all'),
    },
    ({ type, search, opponents: picked, idstore_pos, ...wanted }, { company, member }) => {
      const { offset, limit } = pageOf(wanted);
      // False for 'pos' and 'all', which switches the shop filter off. For 'team' it is the
      // requested shop, or else the member's own.
      const team = type === 'team' && (idstore_pos ?? member.idstore_pos);
      const found = rivalsOf(company, member, type === 'pos' ? 'pos' : 'member')
        .filter((rival) => !team || rival.idstore_pos === team)
        // Chosen opponents stay in the list, whatever the search.
        .filter(
          (rival) =>
            picked?.includes(idOf(rival)) ||
            holds(`${nameOf(rival)} ${cityOf(company, rival)}`, search),
        )
        .sort((one, other) => inOrder(nameOf(one), nameOf(other)));
      const shown = found.slice(offset, offset + limit);
      const opponents = rawCandidates(company, member, shown);
      return { response: { opponents, total: found.length, offset, limit } };
    },
  ),
  memberRoute(
    '/Battles/randomOpponents',
    {
      ...common,
      ignore: optional(integers),
      count: optional(orEmpty(integer)),
      type: oneOf('pos', 'members'),
    },
    ({ type, count, ignore }, { company, member }) => {
      const free = rivalsOf(company, member, type === 'pos' ? 'pos' : 'member').filter(
        (rival) => !ignore?.includes(idOf(rival)) && !obstacle(company, member, rival),
      );
      // A 'pos' draw gives one rival whatever the count. For members, a count of 3 with two free
      // rivals gives those two.
      const drawn = shuffled(free, Math.random).slice(0, type === 'pos' ? 1 : (count ?? 1));
      return { response: { opponents: rawCandidates(company, member, drawn) } };
    },
  ),
  memberRoute(
    '/Battles/create',
    {
      ...common,
      ignore: optional(integers),
      count: optional(orEmpty(integer)),
      opponents: optional(integers),
      type: oneOf('member', 'pos'),
    },
    ({ type, opponents = [] }, { world, company, member }) => {
      const now = Date.now();
      // Repeated ids count once: 7, 7, 9 becomes two ids.
      const ids = [...new Set(opponents)];
      // Ids that match no rival drop out here, while the count below keeps them. Asking for 7 and
      // 9 when 7 alone exists passes a count of 2 with one rival.
      const rivals = rivalsOf(company, member, type).filter((rival) => ids.includes(idOf(rival)));
      const fault = battleFault(company, member, { type, count: ids.length, rivals }, now);
      if (fault) throw new Refusal(fault);
      const battle = startBattle(world, company, member, rivals, type, now);
      // handOut looks the battle up again among the member's battles, so startBattle must have
      // added it there already.
      return { response: handOut(company, member, battle) };
    },
  ),
];
