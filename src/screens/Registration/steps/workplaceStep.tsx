import { AuthSelect } from '@/screens/Auth/frame/AuthSelect';
import { JobSelect } from '../JobSelect';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function workplaceStep(wizard: Wizard) {
  const { t, form, change, shops, loadShops, shopWord } = wizard;
  const hasFailed = shops.status === 'failed';
  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_workplace_title', { company: shopWord })}
      isReady={form.store !== null && form.job !== null}
      isWaiting={shops.status === 'loading'}
      fault={hasFailed && 'popup_internet'}
    >
      <AuthSelect
        items={shops.items}
        known={form.store ? [form.store] : []}
        value={form.store?.value}
        onSelectItem={(store) => change({ store })}
        placeholder={t('auth_store_placeholder', { company: shopWord })}
        onOpen={hasFailed ? loadShops : undefined}
        loading={shops.status === 'loading'}
        emptySearchLabel={hasFailed ? t('popup_internet') : undefined}
      />
      <JobSelect wizard={wizard} />
    </StepFrame>
  );
}
