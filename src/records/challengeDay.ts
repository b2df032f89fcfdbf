import type { Answer } from './answer';
import type { RawPrize } from './feed';
import type { YesNo } from './values';

/** The wheel of the day. */
export type RawChallengeDay = {
  /** Whether the challenge that it gave is met. */
  completed: YesNo;
  /** What it gave; missing until it has been turned today. */
  achievement?: RawPrize | null;
  /** Its segments, clockwise. */
  achievements: RawPrize[];
};

export type ChallengeDayAnswer = Answer<RawChallengeDay>;

export type ChallengeDayPlayAnswer = Answer<{ achievement?: RawPrize | null }>;
