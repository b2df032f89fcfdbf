import { type Loose, type OnOff, textOf } from '@/records/values';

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
  if (!raw) return null;
  const { idmember_level, name, code, xp_minimum } = raw;
  return {
    id: idmember_level,
    name,
    // The first level's code may be the number 0.
    code: textOf(code),
    require: xp_minimum ?? 0,
  };
}
