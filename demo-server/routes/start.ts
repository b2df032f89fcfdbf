import { rawLookup } from '../answers/company.ts';
import { keyPoints } from '../answers/keyPoints.ts';
import { rawLaunch } from '../answers/launch.ts';
import { deviceFields } from '../http/device.ts';
import { integer, nonEmpty, oneOf, optional, orEmpty } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, openRoute, type Route } from '../http/route.ts';
import { companyByCode } from '../world/lookups.ts';
import type { World } from '../world/types.ts';

export function companyOf(world: World, code: string) {
  const company = companyByCode(world, code);
  if (!company) throw new Refusal('KO-STORE-UNKNOWN');
  return company;
}

export const startRoutes: Route[] = [
  openRoute(
    '/AppsVersions',
    { app_version: nonEmpty, type_device: oneOf('android', 'ios'), code_app: oneOf('quorvel') },
    (_, { world }) => ({ response: world.version }),
  ),
  openRoute(
    '/Store/getV2',
    { code_store: nonEmpty, code_language: optional(orEmpty(nonEmpty)), ...deviceFields },
    ({ code_store, device_language }, { world, origin }) => ({
      response: rawLookup(companyOf(world, code_store), device_language, origin),
    }),
  ),
  memberRoute(
    '/Home/launchV2',
    { ...deviceFields, last_update: optional(integer) },
    ({ last_update }, { world, company, member }) => {
      const response = rawLaunch(company, member, world.started, last_update);
      const member_key_points = keyPoints(company, member);
      return { timestamp: response.timestamp, member_key_points, response };
    },
  ),
];
