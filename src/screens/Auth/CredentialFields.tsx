import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { AuthInput } from './frame/AuthInput';

export type Credentials = { email: string; password: string };

interface CredentialFieldsProps {
  credentials: Credentials;
  onChange: (credentials: Credentials) => void;
  /** Why the member is not signed in; it stands under the password. */
  fault: TextKey | null;
}

export function CredentialFields({ credentials, onChange, fault }: CredentialFieldsProps) {
  const { t } = useTexts();
  const change = (typed: Partial<Credentials>) => onChange({ ...credentials, ...typed });
  // Without a connection, nobody has judged the address.
  const isRefused = fault === 'auth_connection_feedback';
  return (
    <View style={styles.fields}>
      <AuthInput
        kind="login"
        placeholder={t('auth_connection_email_placeholder')}
        value={credentials.email}
        onChangeText={(email) => change({ email })}
        isValid={isRefused ? false : null}
        onReset={() => change({ email: '' })}
      />
      <AuthInput
        kind="password"
        placeholder={t('auth_connection_password_placeholder')}
        value={credentials.password}
        onChangeText={(password) => change({ password })}
        isValid={fault ? false : null}
        feedback={fault ? t(fault) : undefined}
        onReset={() => change({ password: '' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Where there is room, it is kept for two lines on what is wrong: the link below does not move.
  fields: { flexGrow: 1, gap: 12, maxHeight: 176 },
});
