import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Form } from '@/components/common/Form';
import { Input, type InputProps } from '@/components/common/Input';
import { Text } from '@/components/common/Text';
import { CompaniesField } from '@/components/MemberForm/CompaniesField';
import { LanguageSelect } from '@/components/MemberForm/LanguageSelect';
import { SavedPhoneField } from '@/components/MemberForm/lazyFields';
import { useCompanySearch } from '@/components/MemberForm/useCompanySearch';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { selectLaunch, storeSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { NeededField } from './form';
import { PictureField } from './PictureField';
import type { Settings } from './useSettings';

type ProfileInfoCardProps = {
  settings: Settings;
  avatar: string | null;
  /** With single sign-on, names, e-mail and password can't be changed here. */
  isSSO: boolean;
};

const look = {
  color: colors.profil,
  backgroundColor: colors.tags,
  placeholderTextColor: colors.grey,
};
const picker = { ...look, textColor: colors.profil };

/** The member's picture and details. */
export function ProfileInfoCard({ settings, avatar, isSSO }: ProfileInfoCardProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const { held, form, change, faults } = settings;
  const { language: languages, lang } = useAppSelector(selectLaunch);
  const language = form.language ?? lang;
  const code_store = useAppSelector(storeSelector)?.code ?? '';
  const search = useCompanySearch({ code_store, code_language: language, limit: 1000 });

  function textField(name: NeededField, kind: InputProps['kind']) {
    const fault = faults[name];
    return (
      <Input
        {...look}
        {...(kind && { kind })}
        label={t(`profile_settings_label_${name}`)}
        labelColor={colors.profil}
        // An empty field keeps its saved value.
        placeholder={held[name]}
        value={form[name]}
        onChangeText={(text) => change({ [name]: text })}
        editable={!isSSO}
        color={isSSO ? colors.grey : colors.profil}
        isValid={fault ? false : null}
        feedback={fault && t(fault)}
        focusOnFault
        onReset={() => change({ [name]: held[name] })}
      />
    );
  }

  return (
    <Card backgroundColor={colors.white} style={styles.card}>
      <PictureField
        source={form.picture?.uri ?? avatar}
        onChange={(picture) => change({ picture })}
      />
      <Form onSubmit={settings.submit}>
        <View style={styles.fields}>
          {textField('firstname', 'firstName')}
          {textField('lastname', 'lastName')}
          {brand((s) => s.general.auth_phone_switch, false) && (
            <Labelled label="profile_phone_label">
              <SavedPhoneField
                saved={held.phone}
                onChange={(phone) => change({ phone })}
                isValid={faults.phone ? false : null}
                feedback={faults.phone && t(faults.phone)}
                look={look}
              />
            </Labelled>
          )}
          {brand((s) => s.general.auth_socity_switch, false) && (
            <Labelled label="profile_societies_label">
              <CompaniesField
                {...picker}
                chosen={form.posOtherSociety}
                onChange={(posOtherSociety) => change({ posOtherSociety })}
                placeholder={t('profile_societies_placeholder')}
                search={search}
              />
            </Labelled>
          )}
          {brand((s) => s.general.auth_language_switch, false) && (
            <LanguageSelect
              languages={languages}
              language={language}
              onChange={(locale) => change({ language: locale })}
              label={{ content: t('profile_settings_label_language') }}
              color={colors.profil}
              backgroundColor={colors.tags}
            />
          )}
          {textField('username', 'userName')}
          {textField('email', 'email')}
          <Input
            {...look}
            kind="newPassword"
            label={t('profile_settings_label_password')}
            placeholder="******"
            value={form.password}
            onChangeText={(password) => change({ password })}
            editable={!isSSO}
            isValid={faults.password ? false : null}
            feedback={faults.password && t(faults.password)}
            focusOnFault
            onReset={() => change({ password: '' })}
          />
        </View>
      </Form>
    </Card>
  );
}

type LabelledProps = { label: TextKey; children: ReactNode };

function Labelled({ label, children }: LabelledProps) {
  const { t } = useTexts();
  return (
    <View style={styles.labelled}>
      <Text style={styles.label}>{t(label)}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 24, paddingHorizontal: 16 },
  fields: { gap: 20, marginTop: 20 },
  labelled: { gap: 10, minHeight: 80 },
  label: { fontFamily: fonts.gilroy.bold },
});
