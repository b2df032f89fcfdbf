/*
 * Lets the member search for the one company they work for and keeps its full record in the
 * wizard's form. The step is not ready until a company is chosen. A link below leads to a separate
 * screen for those who cannot find theirs.
 */
import { StyleSheet } from 'react-native';
import { Select } from '@/components/common/Select';
import { SimpleLink } from '@/components/common/SimpleLink';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { StepFrame } from '../StepFrame';
import { emptyText } from '../useLookUp';
import { useWizard } from '../wizard';

export function SocietyStep() {
  const { t } = useTexts();
  // The results change with each search, but the choice lives in the form; it is also passed to
  // the select as a known item, so it can still be named when the results no longer contain it.
  const { form, change, shops, searchCompanies } = useWizard();
  return (
    <StepFrame title={t('auth_society_title')} isReady={form.posSociety !== null}>
      <Select
        items={shops.items}
        known={form.posSociety ? [form.posSociety] : []}
        value={form.posSociety?.value}
        onSelectItem={(posSociety) => change({ posSociety })}
        placeholder={t('auth_society_placeholder')}
        searchable
        searchablePlaceholder={t('auth_society_placeholder')}
        onSearch={searchCompanies}
        loading={shops.status === 'loading'}
        emptySearchLabel={t(
          emptyText(shops.status, 'auth_society_placeholder', 'auth_society_notfound'),
        )}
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

/**
 * Centres the link on its own, without touching how the select above it is laid out.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: 8 } });
