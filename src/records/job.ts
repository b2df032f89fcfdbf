import { isOn, type Loose, list, type OnOff, record } from '@/records/values';

export type RawJob = { idjob_store: number; name: string; status: OnOff; visible: OnOff };

/** An entry of the job picker, which picks by name. */
export type Job = { id: number; name: string; label: string; value: string };

export function jobGenerator(raw: Loose<RawJob>): Job {
  const { idjob_store, name } = record(raw);
  return { id: idjob_store, name, label: name, value: name };
}

/** The jobs that members can pick. */
export function jobsGenerator(raw: Loose<RawJob[]>): Job[] {
  return list(raw)
    .filter(({ status, visible }) => isOn(status) && isOn(visible))
    .map(jobGenerator);
}
