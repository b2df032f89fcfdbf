import type { Loose, OnOff } from '@/records/values';

/** A word that members can attach to a review. */
export type RawLabel = { idlabel: number; name: string; status: OnOff };

export type Label = { id: number; name: string };

export function labelGenerator(raw: Loose<RawLabel>): Label | null {
  return raw ? { id: raw.idlabel, name: raw.name } : null;
}
