import type { ShareType } from '../../src/records/share.ts';
import { room } from '../pictures/addresses.ts';
import { nameOf, sendNotice } from './notices.ts';
import type { Company, Member, World } from './types.ts';

/** A lesson or collection to share, with its title and picture. */
export type Shareable = { type: ShareType; id: number; title: string; picture: string | null };

export function findShareable(
  company: Company,
  type: ShareType,
  id: number | null | undefined,
): Shareable | undefined {
  const { lessons, collections, products } = company;
  const found =
    type === 'lesson'
      ? lessons.find(({ idlesson }) => idlesson === id)
      : collections.find(({ idcollection }) => idcollection === id);
  if (!found || !id) return undefined;
  const product = products.find(({ idlesson }) => idlesson === found.idlesson);
  const picture = product ? room(product.emoji, product.tone) : null;
  return { type, id, title: found.title, picture };
}

export const isShared = ({ shares }: Company, { type, id }: Shareable, member: Member) =>
  shares.some(
    (share) => share.type === type && share.id === id && share.idmember === member.idmember,
  );

/** Members who have never signed in couldn't read the message. */
export const canReceive = (member: Member) => !member.firstLogin;

export function share(
  world: World,
  company: Company,
  { type, id, title, picture }: Shareable,
  from: Member,
  to: Member,
) {
  company.shares.push({ type, id, idmember: to.idmember });
  sendNotice(world, to, {
    type: `new_share_${type}`,
    title: `${nameOf(from)} shares a ${type} with you`,
    body: title,
    emoji: '💌',
    ...(picture && { picture }),
    target: type === 'lesson' ? { idlesson: id } : { idcollection: id },
  });
}
