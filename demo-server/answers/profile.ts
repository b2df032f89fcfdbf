import type { RawGateway, RawProfile } from '../../src/records/profile.ts';
import { trophiesOf } from '../world/deeds.ts';
import { accountById } from '../world/lookups.ts';
import { linkedTo } from '../world/persons.ts';
import { newToken } from '../world/tokens.ts';
import type { Company, Member, World } from '../world/types.ts';
import { type Group, groupsOf, lessonsIn } from './groups.ts';
import { unread } from './keyPoints.ts';
import { rankedMember } from './member.ts';
import { medalCounts, periods } from './stats.ts';

/** A fixed salt, so that a linked account keeps its token until its password changes. */
const LINK = 'link';

function gateways(world: World, member: Member): RawGateway[] {
  const others = linkedTo(world, member.idmember);
  return others.flatMap((idmember, index) => {
    const linked = accountById(world, idmember);
    if (!linked) return [];
    const { store } = linked.company;
    return {
      id: index + 1,
      idmember,
      idstore: store.idstore,
      code_store: store.code_store,
      store: store.store,
      firstname: linked.member.firstname,
      lastname: linked.member.lastname,
      picture: linked.member.picture ?? '',
      notifications: unread(linked.member),
      autologin_hash: newToken(linked.member, LINK),
    };
  });
}

function medalSum(group: Group, { results }: Member) {
  const lessons = new Set(lessonsIn(group));
  const counts = medalCounts(results.filter(({ idlesson }) => lessons.has(idlesson)));
  const rate = lessons.size ? Math.round((100 * counts.medals) / lessons.size) : 0;
  return { ...counts, available: lessons.size, rate };
}

/** Only the member's own profile contains a token and the linked accounts. */
export function rawProfile(
  world: World,
  company: Company,
  member: Member,
  viewer: Member,
  token: string,
): RawProfile {
  const groups = groupsOf(company);
  const own = member === viewer && {
    authentification_token: token,
    gateways: gateways(world, member),
  };
  return {
    member: { ...rankedMember(company, member, viewer), ...own },
    stats: periods(company, [member], trophiesOf(company, member)),
    medals: {
      categories_stores: [...groups.products, ...groups.skills].map((group) => ({
        idcategory_store: group.idcategory_store ?? 0,
        ...medalSum(group, member),
      })),
      brands: groups.brands.map((group) => ({
        idbrand: group.idbrand ?? 0,
        ...medalSum(group, member),
      })),
    },
  };
}
