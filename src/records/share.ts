import type { Answer } from '@/records/answer';
import type { YesNo } from '@/records/values';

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

export type ShareSearchAnswer = Answer<{
  members: RawShareMember[];
  /** The member who asks is among the members, and counted. */
  total: number;
  offset: number;
  /** As asked for; missing when the whole company was searched. */
  idstore_pos?: number;
}>;

export type ShareAnswer = Answer<{ idmembers: number[] }>;
