/*
 * Links the member's account to another one, or removes such a link. Linking needs the other
 * account's token together with the store code of its company.
 */
import { integer, nonEmpty } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { sameText } from '../world/lookups.ts';
import { linkAccounts, linkedTo, unlinkAccount } from '../world/persons.ts';
import { accountByToken } from '../world/tokens.ts';

export const gatewayRoutes: Route[] = [
  memberRoute(
    '/Member/addMemberGateway',
    { autologin_hash: nonEmpty, code_store: nonEmpty },
    ({ autologin_hash, code_store }, { world, member }) => {
      const other = accountByToken(world, autologin_hash);
      // A wrong token and a wrong store code get the same refusal.
      if (!other || !sameText(other.company.store.code_store, code_store)) {
        throw new Refusal('KO-GATEWAY-UNKNOWN');
      }
      // Compares the member objects themselves, not their ids.
      if (other.member === member) throw new Refusal('KO-GATEWAY-SELF');
      linkAccounts(world, member.idmember, other.member.idmember);
      return { response: { linked: true } };
    },
  ),
  memberRoute(
    '/Member/deleteMemberGateway',
    { idmember: integer },
    ({ idmember }, { world, member }) => {
      // unlinkAccount receives the given id and not the caller's, so this check is what limits the
      // route to accounts linked to the caller.
      if (!linkedTo(world, member.idmember).includes(idmember)) {
        throw new Refusal('KO-GATEWAY-UNKNOWN');
      }
      unlinkAccount(world, idmember);
      return { response: { linked: false } };
    },
  ),
];
