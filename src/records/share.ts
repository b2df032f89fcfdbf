import type { Answer } from '@/records/answer';
import { fullName, type User } from '@/records/member';
import { type Loose, record, type YesNo } from '@/records/values';

export type ShareType = 'lesson' | 'collection';

/** A colleague with whom a lesson or a collection can be shared. */
export type RawShareMember = {
  idmember: number;
  picture: string | null;
  firstname: string;
  lastname: string;
  username: string;
  idstore_pos: number;
  /** The name of the member's shop. */
  store_pos: string;
  already_share: YesNo;
};

export type ShareMember = Pick<
  User,
  'id' | 'avatar' | 'firstname' | 'lastname' | 'username' | 'fullname'
> & {
  store: Pick<User['store'], 'id' | 'name'>;
  /** False if this colleague has already received the lesson or collection. */
  shareable: boolean;
};

export function shareMemberGenerator(raw: Loose<RawShareMember>): ShareMember {
  const member = record(raw);
  return {
    id: member.idmember,
    avatar: member.picture,
    firstname: member.firstname,
    lastname: member.lastname,
    username: member.username,
    fullname: fullName(member),
    store: { id: member.idstore_pos, name: member.store_pos },
    shareable: member.already_share === 'no',
  };
}

export type ShareSearchAnswer = Answer<{
  members: RawShareMember[];
  /** Number of members found. Like `members`, it includes the signed-in one. */
  total: number;
  offset: number;
  /** The shop searched; missing for the whole company. */
  idstore_pos?: number;
}>;

export type ShareAnswer = Partial<Answer<{ idmembers: number[] }>>;
