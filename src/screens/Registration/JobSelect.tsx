import { AuthSelect } from '@/screens/Auth/frame/AuthSelect';
import type { Wizard } from './useWizard';

/** Hidden if the company has no list of jobs. */
export function JobSelect({ wizard: { t, jobs, form, change } }: { wizard: Wizard }) {
  if (jobs.length === 0) return null;
  return (
    <AuthSelect
      items={jobs}
      value={form.job?.value}
      onSelectItem={(job) => change({ job })}
      placeholder={t('auth_job_placeholder')}
    />
  );
}
