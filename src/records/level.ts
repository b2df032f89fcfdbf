import type { OnOff } from '@/records/values';

export type RawLevel = {
  idmember_level: number;
  name: string;
  code: string;
  /** The XP at which the level is reached. */
  xp_minimum: number;
  status: OnOff;
};
