import { StyleSheet } from 'react-native';
import { Image } from '@/components/common/Image';
import { ImprovedSelectInput } from '@/components/common/ImprovedSelectInput';
import { useTexts } from '@/localization/useTexts';
import type { RawLanguage } from '@/records/language';

type LanguageSelectProps = {
  /** The languages that the company offers. */
  languages: readonly RawLanguage[];
  /** The locale chosen at first. */
  language: string | null | undefined;
  onChange: (locale: string) => void;
  label: { content: string; color?: string };
  color?: string;
  backgroundColor?: string;
};

/** The language that the company's content comes in. */
export function LanguageSelect({ languages, language, onChange, ...look }: LanguageSelectProps) {
  const { t } = useTexts();
  return (
    <ImprovedSelectInput
      {...look}
      items={languages}
      schema={{
        label: 'name',
        value: 'locale',
        icon: ({ flag }) => <Image source={flag} contentFit="contain" style={styles.flag} />,
      }}
      defaultValue={languages.find(({ locale }) => locale === language)}
      getValue={(locale) => onChange(String(locale))}
      placeholder={t('common_select_language')}
    />
  );
}

const styles = StyleSheet.create({ flag: { height: 25, width: 25 } });
