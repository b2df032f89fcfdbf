import type { Loose, OnOff } from '@/records/values';

export type RawLevel = {
  idmember_level: number;
  name: string;
  code: string;
  /** The XP at which the level is reached. */
  xp_minimum: number;
  status: OnOff;
};

export type Level = { id: number; name: string; code: string; require: number };

export function levelGenerator(raw: Loose<RawLevel>): Level | null {
  return raw
    ? { id: raw.idmember_level, name: raw.name, code: raw.code, require: raw.xp_minimum }
    : null;
}
