import type { Answer } from '@/records/answer';

/** A new `clean_cache` makes the next launch a full one. */
export type AppVersionAnswer = Answer<{ update_required: boolean; clean_cache: string }>;
