import { createHmac, randomBytes } from 'node:crypto';
import { accountById } from './lookups.ts';
import type { Company, Member, World } from './types.ts';

// A fixed key: who is signed in stays signed in when the demo server starts again.
const sign = (member: Member, salt: string) =>
  createHmac('sha256', 'demo server')
    .update(`${member.idmember} ${member.tokenSeries} ${member.password} ${salt}`)
    .digest('hex')
    .slice(0, 32);

/** Each sign-in gets a token of its own. A new password makes all earlier ones unknown. */
export function newToken(member: Member, salt = randomBytes(6).toString('hex')): string {
  return `${member.idmember}-${salt}-${sign(member, salt)}`;
}

export function accountByToken(
  world: World,
  token: string,
): { company: Company; member: Member } | undefined {
  const [idmember, salt, signature] = token.split('-');
  const account = accountById(world, Number(idmember));
  return account && salt && signature === sign(account.member, salt) ? account : undefined;
}
