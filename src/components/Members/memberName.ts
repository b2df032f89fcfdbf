import type { User } from '@/records/member';

/** The member's full name, or the username if the name is missing. */
export function memberName(member: Pick<User, 'firstname' | 'fullname' | 'username'>): string {
  return (member.firstname && member.fullname) || member.username;
}
