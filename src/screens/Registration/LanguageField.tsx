import { LanguageSelect } from '@/components/MemberForm/LanguageSelect';
import { colors } from '@/theme/theme';
import type { Wizard } from './useWizard';

/** Shown if the company lets members choose a language. Its own is preselected. */
export function LanguageField({ wizard }: { wizard: Wizard }) {
  const { t, company, form, change, languages } = wizard;
  if (!company?.settings?.general.auth_language_switch || languages.length === 0) return null;
  const usual = languages.find((offered) => offered.default === 'on');
  return (
    <LanguageSelect
      languages={languages}
      language={form.language || usual?.locale}
      onChange={(language) => change({ language })}
      label={{ content: t('auth_identity_language') }}
      color={colors.white}
      backgroundColor={colors.input}
    />
  );
}
