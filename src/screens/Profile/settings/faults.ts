import type { TextKey } from '@/localization/texts/types';
import { PASSWORD_LENGTH } from '@/state/auth/memberUpdate';
import { actions } from '@/state/domains';
import type { Ask } from '@/state/framework/createAction';
import type { SettingsForm } from './form';

/** Error text of each field, until the field is changed. */
export type Faults = Partial<Record<keyof SettingsForm, TextKey | undefined>>;

/** Errors found without the server. Phone numbers aren't checked: one may be an extension. */
export function faultsOf({ password = '' }: Partial<SettingsForm>): Faults {
  const { length } = password.trim();
  const isTooShort = length > 0 && length < PASSWORD_LENGTH;
  return isTooShort ? { password: 'auth_credentials_password_feedback' } : {};
}

/** Checks if the new name or address is taken: the refusal of an update doesn't say so. */
export async function findTaken(
  ask: Ask,
  { email = '', username = '' }: Partial<SettingsForm>,
  code_store: string,
): Promise<Faults> {
  const { checkEmail, checkUsername } = actions.auth;
  const [forEmail, forName] = await Promise.all([
    email.trim() ? ask(checkEmail({ email: email.trim(), code_store })) : null,
    username.trim() ? ask(checkUsername({ username: username.trim(), code_store })) : null,
  ]);
  return {
    ...(forEmail?.status === 'refused' && { email: 'auth_credentials_email_feedback' }),
    ...(forName?.status === 'refused' && { username: 'auth_pseudo_username_feedback' }),
  };
}
