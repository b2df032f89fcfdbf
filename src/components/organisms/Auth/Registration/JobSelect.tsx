/*
 * Offers the company's jobs, or an empty list while there is no company, and puts the whole chosen
 * option into the wizard's form.
 */
import { Select } from '@/components/common/Select';
import { useTexts } from '@/localization/useTexts';
import { useWizard } from './wizard';

export function JobSelect() {
  const { t } = useTexts();
  const { company, form, change } = useWizard();
  return (
    <Select
      items={company?.jobs ?? []}
      value={form.job?.value}
      onSelectItem={(job) => change({ job })}
      placeholder={t('auth_job_placeholder')}
    />
  );
}
