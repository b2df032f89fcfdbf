import { AuthSelect } from '@/screens/Auth/frame/AuthSelect';
import type { Wizard } from './useWizard';

export function JobSelect({ wizard: { t, company, form, change } }: { wizard: Wizard }) {
  return (
    <AuthSelect
      items={company?.jobs ?? []}
      value={form.job?.value}
      onSelectItem={(job) => change({ job })}
      placeholder={t('auth_job_placeholder')}
    />
  );
}
