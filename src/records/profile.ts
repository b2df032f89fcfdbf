import type { Answer } from '@/records/answer';
import { type Colleague, colleagueGenerator } from '@/records/colleague';
import { type KeyPoints, keyPointsGenerator, type RawKeyPoints } from '@/records/keyPoints';
import type { User } from '@/records/member';
import type { RawRankedMember } from '@/records/opponent';
import {
  type MedalCounts,
  medalCounts,
  type PeriodsStats,
  periodsGenerator,
  type RawMedalCounts,
  type RawPeriods,
} from '@/records/stats';
import { type Loose, list, record } from '@/records/values';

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

/** Medals won in one category or brand, out of those available. */
type RawMedalSum = RawMedalCounts & { available: number; rate: number };

/** A member's page. Only the signed-in member's own has the token and the linked accounts. */
export type RawProfile = {
  member: RawRankedMember & { authentification_token?: string; gateways?: RawGateway[] };
  stats: RawPeriods<number>;
  medals: {
    categories_stores: ({ idcategory_store: number } & RawMedalSum)[];
    brands: ({ idbrand: number } & RawMedalSum)[];
  };
};

export type ProfileAnswer = Answer<RawProfile> & { member_key_points: RawKeyPoints };

/** The medals won in one category or brand; `progression` is a percentage. */
export type MedalSummary = MedalCounts & { available: number; progression: number };

function medalSummary(raw: RawMedalSum): MedalSummary {
  return { ...medalCounts(raw), available: raw.available, progression: raw.rate };
}

export type Profile = User & {
  stats: Colleague['stats'] & PeriodsStats;
  medals: Record<'categories_stores' | 'brands', { id: number; medals: MedalSummary }[]>;
  key_points: KeyPoints;
};

export function profileGenerator(answer: Loose<ProfileAnswer>): Profile {
  const { member, stats, medals } = record(answer?.response);
  const colleague = colleagueGenerator(member);
  return {
    ...colleague,
    stats: { ...colleague.stats, ...periodsGenerator(stats) },
    medals: {
      categories_stores: list(medals?.categories_stores).map((sum) => ({
        id: sum.idcategory_store,
        medals: medalSummary(sum),
      })),
      brands: list(medals?.brands).map((sum) => ({ id: sum.idbrand, medals: medalSummary(sum) })),
    },
    key_points: keyPointsGenerator(answer?.member_key_points),
  };
}
