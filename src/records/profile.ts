import type { Answer } from '@/records/answer';
import type { RawKeyPoints } from '@/records/keyPoints';
import type { RawRankedMember } from '@/records/opponent';
import type { RawMedalCounts, RawPeriods } from '@/records/stats';

/** Another account of the same person, perhaps at another company. */
export type RawGateway = {
  id: number;
  idmember: number;
  idstore: number;
  code_store: string;
  store: string;
  firstname: string;
  lastname: string;
  picture: string;
  notifications: number;
  /** The token of that account. */
  autologin_hash: string;
};

/** Medals won in one category or brand, of those that it offers. */
export type RawMedalSum = RawMedalCounts & { available: number; rate: number };

/** A member's page. Only one's own carries the token and the linked accounts. */
export type RawProfile = {
  member: RawRankedMember & { authentification_token?: string; gateways?: RawGateway[] };
  stats: RawPeriods<number>;
  medals: {
    categories_stores: ({ idcategory_store: number } & RawMedalSum)[];
    brands: ({ idbrand: number } & RawMedalSum)[];
  };
};

export type ProfileAnswer = Answer<RawProfile> & { member_key_points: RawKeyPoints };
