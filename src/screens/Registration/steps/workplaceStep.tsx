import { faultText } from '@/localization/failureText';
import { AuthSelect } from '@/screens/Auth/frame/AuthSelect';
import { JobSelect } from '../JobSelect';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function workplaceStep(wizard: Wizard) {
  const { t, form, change, shops, jobs, loadShops, shopWord } = wizard;
  const fault = shops.fault && faultText(shops.fault);
  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_workplace_title', { company: shopWord })}
      isReady={form.store !== null && (form.job !== null || jobs.length === 0)}
      isWaiting={shops.status === 'loading'}
      fault={fault}
    >
      <AuthSelect
        items={shops.items}
        known={form.store ? [form.store] : []}
        value={form.store?.value}
        onSelectItem={(store) => change({ store })}
        placeholder={t('auth_store_placeholder', { company: shopWord })}
        onOpen={fault ? loadShops : undefined}
        loading={shops.status === 'loading'}
        emptySearchLabel={fault ? t(fault) : undefined}
      />
      <JobSelect wizard={wizard} />
    </StepFrame>
  );
}
