import { rawMember } from '../answers/member.ts';
import { integer, nonEmpty, text } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { openRoute, type Route } from '../http/route.ts';
import { companyById, memberByLogin } from '../world/lookups.ts';
import { newToken } from '../world/tokens.ts';
import type { Company, Member } from '../world/types.ts';
import { companyOf } from './start.ts';

export const account = (company: Company, member: Member, token = newToken(member)) => ({
  ...rawMember(company, member),
  authentification_token: token,
});

export const signInRoutes: Route[] = [
  openRoute(
    '/Members/loginV2',
    { email: nonEmpty, password: text, idstore: integer },
    ({ email, password, idstore }, { world }) => {
      const company = companyById(world, idstore);
      const member = company && memberByLogin(company, email);
      if (!company || !member?.password || member.password !== password) {
        throw new Refusal('KO-LOGIN');
      }
      return { response: { member: account(company, member), first_login: member.firstLogin } };
    },
  ),
  openRoute(
    '/Members/lostPassword',
    { email: nonEmpty, code_store: nonEmpty },
    ({ email, code_store }, { world }) => {
      const member = memberByLogin(companyOf(world, code_store), email);
      if (!member) throw new Refusal('KO-EMAIL-UNKNOWN');
      return { response: { sent: true } };
    },
  ),
];
