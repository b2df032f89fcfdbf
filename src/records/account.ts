import type { Answer } from '@/records/answer';
import type { RawMember } from '@/records/member';

/** The member signed in. The token goes with every later request. */
type RawAccount = RawMember & { authentification_token: string };

/** Answer to a log-in, a single sign-on or a registration. */
export type LoginAnswer = Answer<{ member: RawAccount; first_login: boolean }>;

/** A new password brings a new token. */
export type MemberUpdateAnswer = Answer<{ member: RawAccount }>;

export type DeleteRequestAnswer = Answer<
  Pick<RawMember, 'request_delete' | 'request_delete_expired' | 'member_delete'>
>;
