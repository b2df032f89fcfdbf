import type { Answer } from './answer';
import type { RawPrize } from './feed';
import type { YesNo } from './values';

/** The wheel of the day. */
export type RawChallengeDay = {
  /** Whether the member has completed the challenge that the wheel gave. */
  completed: YesNo;
  /** The prize; missing until the wheel has been spun today. */
  achievement?: RawPrize | null;
  /** The possible prizes: the wheel's segments, clockwise. */
  achievements: RawPrize[];
};

export type ChallengeDayAnswer = Answer<RawChallengeDay>;

export type ChallengeDayPlayAnswer = Answer<{ achievement?: RawPrize | null }>;
