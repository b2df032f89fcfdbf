import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InputProps } from '@/components/common/Input';
import { showDialog } from '@/components/common/showDialog';
import { Text } from '@/components/common/Text';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { colors, fonts } from '@/theme/theme';
import { AuthInput } from './frame/AuthInput';
import { AuthTemplate } from './frame/AuthTemplate';

type Form = Record<'name' | 'email' | 'companyName' | 'zipCode', string>;
type Field = keyof Form;

const fields: [Field, TextKey, InputProps][] = [
  ['name', 'auth_formSociety_user', { autoCapitalize: 'words', autoComplete: 'name' }],
  ['email', 'auth_credentials_email_placeholder', { kind: 'email' }],
  ['companyName', 'auth_formSociety_nameSociety', { autoComplete: 'organization' }],
  ['zipCode', 'auth_formSociety_zipSociety', { autoComplete: 'postal-code' }],
];

const blank: Form = { name: '', email: '', companyName: '', zipCode: '' };

/** A new member asks for a company that the list does not have. */
export default function RequestSociety() {
  const { t } = useTexts();
  const store = useAppSelector(storeSelector);
  const [form, setForm] = useState(blank);
  /** Fields that were empty at the last attempt. */
  const [missing, setMissing] = useState<readonly Field[]>([]);
  const [fault, setFault] = useState<TextKey | null>(null);
  const request = useRequest(actions.auth.addPos, {
    answered() {
      back();
      const text = t('auth_formSociety_sent');
      void showDialog({ title: t('common_sent'), text, confirm: t('common_close') });
    },
    ...faultHandlers(setFault),
  });

  function change(field: Field, text: string) {
    setForm({ ...form, [field]: text });
    setMissing(missing.filter((other) => other !== field));
    setFault(null);
  }

  function submit() {
    setFault(null);
    const empty = fields.map(([field]) => field).filter((field) => !form[field]);
    setMissing(empty);
    if (empty.length) return;
    const { name, email, companyName: pos, zipCode: zipcode } = form;
    request.send({ code_store: store?.code, firstname: name, lastname: name, email, pos, zipcode });
  }

  return (
    <AuthTemplate
      customization={store?.settings}
      titleConfig={{ label: t('auth_formSociety_title') }}
      logoSize="small"
      isSending={request.isWaiting}
      fault={fault ? t(fault) : undefined}
      goBack={() => back()}
      form={
        <View style={styles.fields}>
          {fields.map(([field, placeholder, props]) => (
            <AuthInput
              key={field}
              {...props}
              placeholder={t(placeholder)}
              maxLength={42}
              value={form[field]}
              onChangeText={(text) => change(field, text)}
              isValid={missing.includes(field) ? false : null}
              onReset={() => change(field, '')}
            />
          ))}
          <Text style={styles.note}>{t('auth_input_required')}</Text>
        </View>
      }
      buttonConfig={{ label: t('auth_formSociety_btSend'), action: submit }}
    />
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20 },
  note: { color: colors.white, fontFamily: fonts.gilroy.bold, textAlign: 'center' },
});
