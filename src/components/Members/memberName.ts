import type { User } from '@/records/member';

/** Members are known by their names, or by their user name where they tell no other. */
export function memberName(member: Pick<User, 'firstname' | 'fullname' | 'username'>): string {
  return (member.firstname && member.fullname) || member.username;
}
