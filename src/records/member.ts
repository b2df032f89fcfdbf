export type ProfileMode = 'public' | 'private' | 'anonymous';

/** "waiting": asked for, and not yet confirmed by e-mail. */
export type Newsletters = 'on' | 'off' | 'waiting';

export type RawOtherPos = { idstore_pos: number; pos: string };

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
  rank_xp: number | null;
  coins: number;
  others_store_pos: RawOtherPos[];
  /** The dates of a deletion request. Null without one, but never left out. */
  request_delete: string | null;
  request_delete_expired: string | null;
  member_delete: string | null;
};
