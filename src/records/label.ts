import type { OnOff } from '@/records/values';

/** A word that members can attach to a review. */
export type RawLabel = { idlabel: number; name: string; status: OnOff };
