import type { RawCollection } from '@/records/catalogue';
import type { RawRankingItem } from '@/records/ranking';
import type { RawTeamChallenge } from '@/records/teamChallenge';
import type { YesNo } from '@/records/values';

export type RawBannerProduct = {
  idproduct: number;
  name?: string;
  picture?: string;
  brand?: { name: string };
  lessons?: { idlesson: number }[];
};

/** A slide of the home feed. Its type says what it opens, and so which of the fields are sent. */
export type RawBanner = {
  idhome_banner: number;
  type: string;
  title: string;
  pictures_top?: string;
  pictures_news?: string;
  idlesson?: number;
  idquizz?: number;
  idbrand?: number;
  idcategory_store?: number;
  idcategory_store_parent?: number;
  idpromo?: number;
  idvideo?: number;
  idachievement?: number;
  products?: RawBannerProduct[];
  collections?: RawCollection[];
  ranking?: RawRankingItem;
  achievement?: RawTeamChallenge;
  create_member?: RawTeamChallenge['create_member'];
  picture?: string;
  /** Address of the video that the slide opens; `video_url` plays in the slide itself. */
  video?: string;
  video_url?: string;
  autoplay?: YesNo;
  display_autoplay?: YesNo;
  link?: string;
  external_link?: string;
  /** The text that the banner opens, in HTML. */
  content?: string;
};
