import { nonEmpty } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { openRoute, type Route } from '../http/route.ts';
import { memberById } from '../world/lookups.ts';
import { account } from './signIn.ts';
import { companyOf } from './start.ts';

export const singleSignOnRoutes: Route[] = [
  openRoute(
    '/Members/loginSSO',
    { authorization_code: nonEmpty, code_store: nonEmpty },
    ({ authorization_code, code_store }, { world }) => {
      const company = companyOf(world, code_store);
      const idmember = world.codes.get(authorization_code);
      // A code is valid for one attempt, even if that fails.
      world.codes.delete(authorization_code);
      const member = idmember === undefined ? undefined : memberById(company, idmember);
      if (!member) throw new Refusal('KO-AUTHORIZATION-CODE');
      return { response: { member: account(company, member), first_login: member.firstLogin } };
    },
  ),
];
