import { StyleSheet } from 'react-native';
import { Image } from '@/components/common/Image';
import { ImprovedSelectInput } from '@/components/common/ImprovedSelectInput';
import { colors } from '@/theme/theme';
import type { Wizard } from './useWizard';

/** The language that the company's content comes in, where the company lets members choose. */
export function LanguageSelect({ wizard }: { wizard: Wizard }) {
  const { t, company, form, change, languages } = wizard;
  if (!company?.settings?.general.auth_language_switch) return null;
  const chosen = languages.find(({ locale, default: isDefault }) =>
    form.language ? locale === form.language : isDefault === 'on',
  );
  return (
    <ImprovedSelectInput
      items={languages}
      schema={{
        label: 'name',
        value: 'locale',
        icon: ({ flag }) => <Image source={flag} contentFit="contain" style={styles.flag} />,
      }}
      defaultValue={chosen}
      getValue={(language) => change({ language: String(language) })}
      label={{ content: t('auth_identity_language') }}
      placeholder={t('common_select_language')}
      color={colors.white}
      backgroundColor={colors.input}
    />
  );
}

const styles = StyleSheet.create({ flag: { height: 25, width: 25 } });
