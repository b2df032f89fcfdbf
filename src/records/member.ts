import type { ProfileMode } from '@/constants/enums';
import { type Loose, list, record } from '@/records/values';

/** "waiting": asked for, and not yet confirmed by e-mail. */
export type Newsletters = 'on' | 'off' | 'waiting';

type RawOtherPos = { idstore_pos: number; pos: string };

export type RawMember = {
  idmember: number;
  idmember_level: number;
  idstore: number;
  idstore_pos: number;
  idjob_store: number;
  firstname: string;
  lastname: string;
  username: string;
  email: string;
  /** Name of the member's shop. */
  pos: string;
  city: string;
  picture: string | null;
  type: ProfileMode;
  newsletters: Newsletters;
  sponsor_code: string;
  /** "auto": registered by the company; "sso": by single sign-on. */
  create_type: 'auto' | 'sso' | (string & {});
  registration_num: string | null;
  xp: number;
  /** Points in the ranking that contains this record; null elsewhere. */
  rank_xp: number | null;
  coins: number;
  others_store_pos: RawOtherPos[];
  /** The dates of a deletion request. Null without one, but never left out. */
  request_delete: string | null;
  request_delete_expired: string | null;
  member_delete: string | null;
};

/** A member as screens read one. Level, job and shop are looked up by their ids. */
export type User = {
  id: number;
  firstname: string;
  lastname: string;
  username: string;
  fullname: string;
  email: string;
  level: { id: number };
  type: ProfileMode;
  avatar: string | null;
  store: { id: number; city: string; name: string };
  job: { id: number };
  xp: number;
  rank_xp: number | null;
  coins: number;
  /** Id of the company. */
  idstore: number;
  newsletters: Newsletters;
  ispreregistered: boolean;
  is_sso: boolean;
  registrationnum: string | null;
  request_delete: string | null;
  request_delete_expired: string | null;
  member_delete: string | null;
  others_store_pos: RawOtherPos[];
  is_already_deleting: boolean;
};

type Names = { firstname?: string | null | undefined; lastname?: string | null | undefined };

/** Either name may be missing. */
export const fullName = ({ firstname, lastname }: Names) =>
  [firstname, lastname].filter(Boolean).join(' ');

export function userGenerator(raw: Loose<RawMember>): User {
  const member = record(raw);
  return {
    id: member.idmember,
    firstname: member.firstname,
    lastname: member.lastname,
    username: member.username,
    fullname: fullName(member),
    email: member.email,
    level: { id: member.idmember_level },
    type: member.type,
    avatar: member.picture,
    store: { id: member.idstore_pos, city: member.city, name: member.pos },
    job: { id: member.idjob_store },
    xp: member.xp,
    rank_xp: member.rank_xp,
    coins: member.coins,
    idstore: member.idstore,
    newsletters: member.newsletters,
    ispreregistered: member.create_type === 'auto',
    is_sso: member.create_type === 'sso',
    registrationnum: member.registration_num,
    request_delete: member.request_delete,
    request_delete_expired: member.request_delete_expired,
    member_delete: member.member_delete,
    others_store_pos: list(member.others_store_pos),
    // If the dates are missing, assume a request: nobody may ask for a deletion twice.
    is_already_deleting: [member.request_delete, member.request_delete_expired].some(
      (date) => date !== null && date !== '',
    ),
  };
}
