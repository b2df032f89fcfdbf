import type { OnOff } from '@/records/values';

export type RawJob = { idjob_store: number; name: string; status: OnOff; visible: OnOff };
