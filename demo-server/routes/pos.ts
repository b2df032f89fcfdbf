import { rankedMember } from '../answers/member.ts';
import { rawPos, teamOf } from '../answers/pos.ts';
import { periods } from '../answers/stats.ts';
import { whole } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { standings } from '../world/standings.ts';

export const posRoutes: Route[] = [
  memberRoute('/Pos/getV2', { idstore_pos: whole }, ({ idstore_pos }, { company, member }) => {
    const shop = company.shops.find((entry) => entry.idstore_pos === idstore_pos);
    if (!shop) throw new Refusal('KO-POS-UNKNOWN');
    const table = standings(company);
    const team = teamOf(company, shop);
    const stats = periods(company, team);
    return {
      response: {
        pos: rawPos(company, shop, table),
        stats,
        members: team.map((colleague) => rankedMember(company, colleague, member, table)),
      },
    };
  }),
];
