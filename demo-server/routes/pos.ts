/*
 * Answers questions about a company's shops. The two lists are open routes and find the company by
 * code_store, while the detail route takes the company from the member who asks. Shops are put
 * into their sent form by rawPos, which needs the company's standings as well as the shop.
 */
import { rankedMember } from '../answers/member.ts';
import { rawPos, teamOf } from '../answers/pos.ts';
import { periods } from '../answers/stats.ts';
import { integer, nonEmpty, optional, orEmpty, text } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, openRoute, type Route } from '../http/route.ts';
import { trophiesOf } from '../world/deeds.ts';
import { holds } from '../world/lookups.ts';
import { standings } from '../world/standings.ts';
import { companyOf } from './start.ts';

const PAGE = 100;

export const posRoutes: Route[] = [
  openRoute(
    '/Pos/getList',
    {
      code_store: nonEmpty,
      city: optional(text),
      zipcode: optional(text),
      limit: optional(orEmpty(integer)),
      code_language: optional(text),
      pos: optional(text),
    },
    ({ code_store, city, zipcode, limit, pos }, { world }) => {
      const company = companyOf(world, code_store);
      // Computed once and passed to rawPos for each shop, instead of once per shop.
      const table = standings(company);
      // A shop must pass all three tests. The zipcode is compared from its start, so 69 finds
      // 69003 but not 38690.
      const found = company.shops.filter(
        (shop) =>
          holds(shop.pos, pos) && holds(shop.city, city) && shop.zipcode.startsWith(zipcode ?? ''),
      );
      // A missing or null limit falls back to 100. A limit of 0 isn't replaced and would give an
      // empty list.
      const shown = found.slice(0, limit ?? PAGE);
      return { response: shown.map((shop) => rawPos(company, shop, table)) };
    },
  ),
  openRoute(
    '/Pos/getListCities',
    { code_store: nonEmpty, city: optional(text), zipcode: optional(text) },
    ({ code_store, city, zipcode }, { world }) => ({
      response: companyOf(world, code_store)
        .shops.filter((shop) => holds(shop.city, city) && shop.zipcode.startsWith(zipcode ?? ''))
        .map((shop) => ({ city: shop.city, zipcode: shop.zipcode, cc2: 'FR' })),
    }),
  ),
  memberRoute('/Pos/getV2', { idstore_pos: integer }, ({ idstore_pos }, { company, member }) => {
    const shop = company.shops.find((entry) => entry.idstore_pos === idstore_pos);
    if (!shop) throw new Refusal('KO-POS-UNKNOWN');
    const table = standings(company);
    const team = teamOf(company, shop);
    // Colleagues can hold the same trophy, and the Set keeps it once: trophies 4 and 7 of one
    // colleague and 7 of another become 4 and 7.
    const won = new Set(team.flatMap((colleague) => trophiesOf(company, colleague)));
    const trophies = [...won].map((idtrophy) => ({ idtrophy }));
    return {
      response: {
        pos: rawPos(company, shop, table),
        stats: periods(company, team, trophies),
        members: team.map((colleague) => rankedMember(company, colleague, member, table)),
      },
    };
  }),
];
