import type { Loose, OnOff } from '@/records/values';

export type RawTrophy = {
  idtrophy: number;
  name: string;
  picture: string;
  start_date: string;
  end_date: string;
  lock_description: string;
  unlock_description: string;
  status: OnOff;
};

export type Trophy = {
  id: number;
  name: string;
  illustration: string;
  startAt: string;
  endAt: string;
  /** Texts for a locked and for a won trophy. */
  descriptions: { lock: string; unlock: string };
};

export function trophyGenerator(raw: Loose<RawTrophy>): Trophy | null {
  if (!raw) return null;
  return {
    id: raw.idtrophy,
    name: raw.name,
    illustration: raw.picture,
    startAt: raw.start_date,
    endAt: raw.end_date,
    descriptions: { lock: raw.lock_description, unlock: raw.unlock_description },
  };
}
