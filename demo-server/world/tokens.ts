import { createHmac, randomBytes } from 'node:crypto';
import { accountById } from './lookups.ts';
import type { Company, Member, World } from './types.ts';

// A fixed key, so that members stay signed in when the demo server restarts.
const sign = (member: Member, salt: string) =>
  createHmac('sha256', 'demo server')
    .update(`${member.idmember} ${member.tokenSeries} ${member.password} ${salt}`)
    .digest('hex')
    .slice(0, 32);

/** Creates a different token for each sign-in. A new password invalidates all earlier ones. */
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
