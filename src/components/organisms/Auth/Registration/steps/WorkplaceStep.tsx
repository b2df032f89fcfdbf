import { Select } from '@/components/common/Select';
import { useTexts } from '@/localization/useTexts';
import { JobSelect } from '../JobSelect';
import { StepFrame } from '../StepFrame';
import { useWizard } from '../wizard';

export function WorkplaceStep() {
  const { t } = useTexts();
  const { form, change, shops, loadShops, shopWord } = useWizard();
  const placeholder = t('auth_store_placeholder', { company: shopWord });
  const hasFailed = shops.status === 'failed';
  return (
    <StepFrame
      title={t('auth_workplace_title', { company: shopWord })}
      isReady={form.store !== null && form.job !== null}
      isWaiting={shops.status === 'loading'}
      fault={hasFailed && 'popup_internet'}
    >
      <Select
        items={shops.items}
        known={form.store ? [form.store] : []}
        value={form.store?.value}
        onSelectItem={(store) => change({ store })}
        placeholder={placeholder}
        onOpen={hasFailed ? loadShops : undefined}
        loading={shops.status === 'loading'}
        emptySearchLabel={hasFailed ? t('popup_internet') : undefined}
      />
      <JobSelect />
    </StepFrame>
  );
}
