import { SearchSelect } from '@/components/MemberForm/SearchSelect';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { AuthLink } from '@/screens/Auth/frame/AuthLink';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function societyStep(wizard: Wizard) {
  const { t, form, change, shops, searchCompanies } = wizard;
  return (
    <StepFrame wizard={wizard} title={t('auth_society_title')} isReady={form.posSociety !== null}>
      <SearchSelect
        items={shops.items}
        known={form.posSociety ? [form.posSociety] : []}
        value={form.posSociety?.value}
        onSelectItem={(posSociety) => change({ posSociety })}
        placeholder={t('auth_society_placeholder')}
        onSearch={searchCompanies}
        found={shops}
        nothing={t('auth_society_notfound')}
      />
      <AuthLink
        label={t('auth_society_notfound')}
        action={() => go(ROUTES.AUTH.REQUEST_SOCIETY)}
        style={{ marginTop: 8 }}
      />
    </StepFrame>
  );
}
