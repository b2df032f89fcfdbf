import { StyleSheet } from 'react-native';
import { SimpleLink } from '@/components/common/SimpleLink';
import { SearchSelect } from '@/components/MemberForm/SearchSelect';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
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
      <SimpleLink
        label={t('auth_society_notfound')}
        onPress={() => go(ROUTES.AUTH.REQUEST_SOCIETY)}
        fontSize={14}
        isUnderlined
        linkStyle={styles.link}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: 8 } });
