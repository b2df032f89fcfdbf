import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { AuthInput } from './frame/AuthInput';

export type Credentials = { email: string; password: string };

interface CredentialFieldsProps {
  credentials: Credentials;
  onChange: (credentials: Credentials) => void;
  /** The server has refused these credentials. */
  isRefused: boolean;
}

export function CredentialFields({ credentials, onChange, isRefused }: CredentialFieldsProps) {
  const { t } = useTexts();
  const change = (typed: Partial<Credentials>) => onChange({ ...credentials, ...typed });
  const isValid = isRefused ? false : null;
  return (
    <View style={styles.fields}>
      <AuthInput
        kind="login"
        placeholder={t('auth_connection_email_placeholder')}
        value={credentials.email}
        onChangeText={(email) => change({ email })}
        isValid={isValid}
        onReset={() => change({ email: '' })}
      />
      <AuthInput
        kind="password"
        placeholder={t('auth_connection_password_placeholder')}
        value={credentials.password}
        onChangeText={(password) => change({ password })}
        isValid={isValid}
        feedback={isRefused ? t('auth_connection_feedback') : undefined}
        onReset={() => change({ password: '' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Reserves room for a two-line error, so that the link below doesn't move.
  fields: { flexGrow: 1, gap: 12, maxHeight: 176 },
});
